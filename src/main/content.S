// The checked content and the drawn pictures as the program holds them.
        .section .rodata
        .global content_begin
        .global content_end
content_begin:
        .incbin "content.pack"
content_end:
        .byte 0
        .global art_begin
        .global art_end
art_begin:
        .incbin "art/art.pack"
art_end:
        .byte 0
        .section .note.GNU-stack, "", %progbits
