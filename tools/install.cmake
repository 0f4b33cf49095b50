# `cmake --install build/release` makes a folder that plays wherever it is put, on machines too that lack the libraries.
# The libraries of the system, the screen and the sound card are each machine's own.
set(own "^(ld-linux.*|lib(c|m|gcc_s|stdc\\+\\+|z|expat|X11|X11-xcb|xcb|drm|gbm|wayland-[a-z]+|asound|pulse(-simple)?))\\.so")
set_target_properties(lutuan PROPERTIES INSTALL_RPATH "$ORIGIN/libraries")
target_link_options(lutuan PRIVATE -Wl,--disable-new-dtags)  # the libraries find theirs there, too
install(TARGETS lutuan RUNTIME_DEPENDENCIES PRE_EXCLUDE_REGEXES ${own}
  RUNTIME DESTINATION . LIBRARY DESTINATION libraries)

file(GLOB_RECURSE layouts CONFIGURE_DEPENDS src/ui/*.xml)
install(FILES ${layouts} DESTINATION layouts)
install(DIRECTORY assets DESTINATION .)

set(fonts /usr/share/fonts/truetype)
install(FILES ${fonts}/lxgw-wenkai/LXGWWenKai-Regular.ttf ${fonts}/lxgw-wenkai/LXGWWenKai-Bold.ttf
  ${fonts}/noto/NotoColorEmoji.ttf DESTINATION fonts OPTIONAL)
foreach(font lxgw-wenkai noto-color-emoji)
  install(FILES /usr/share/doc/fonts-${font}/copyright DESTINATION fonts RENAME ${font}.txt OPTIONAL)
endforeach()
