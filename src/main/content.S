// The checked content as the program holds it.
        .section .rodata
        .global content_begin
        .global content_end
content_begin:
        .incbin "content.pack"
content_end:
        .byte 0
        .section .note.GNU-stack, "", %progbits
