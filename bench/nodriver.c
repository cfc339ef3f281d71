/* Stands in for the graphics driver: does nothing, and counts what a phone's would have to do. The bench has it loaded
   before the real one, so that only the game's own work is left to be measured. */
#define _GNU_SOURCE
#include <dlfcn.h>

/* Each caller tidies its own arguments away, so one empty function does for nearly all. */
long nothing(void) { return 0; }
/* Makes one more exported name for the address of `nothing`, so a caller that uses the result gets
   0: a null string from glGetString, location 0 from glGetUniformLocation. Memory passed in for an
   answer, as to glReadPixels, stays as it was. */
#define DOES_NOTHING(name) __attribute__((alias("nothing"))) long name(void);
DOES_NOTHING(glActiveTexture)
DOES_NOTHING(glAttachShader)
DOES_NOTHING(glBindAttribLocation)
DOES_NOTHING(glBindBuffer)
DOES_NOTHING(glBindFramebuffer)
DOES_NOTHING(glBindRenderbuffer)
DOES_NOTHING(glBindTexture)
DOES_NOTHING(glBlendFunc)
DOES_NOTHING(glBufferData)
DOES_NOTHING(glClear)
DOES_NOTHING(glClearColor)
DOES_NOTHING(glClearStencil)
DOES_NOTHING(glColorMask)
DOES_NOTHING(glCompileShader)
DOES_NOTHING(glCopyTexSubImage2D)
DOES_NOTHING(glDeleteFramebuffers)
DOES_NOTHING(glDeleteProgram)
DOES_NOTHING(glDeleteRenderbuffers)
DOES_NOTHING(glDeleteShader)
DOES_NOTHING(glDeleteTextures)
DOES_NOTHING(glDetachShader)
DOES_NOTHING(glDisable)
DOES_NOTHING(glDrawArrays)
DOES_NOTHING(glDrawElements)
DOES_NOTHING(glEnable)
DOES_NOTHING(glEnableVertexAttribArray)
DOES_NOTHING(glFinish)
DOES_NOTHING(glFramebufferRenderbuffer)
DOES_NOTHING(glFramebufferTexture2D)
DOES_NOTHING(glGetProgramInfoLog)
DOES_NOTHING(glGetShaderInfoLog)
DOES_NOTHING(glGetString)
DOES_NOTHING(glGetUniformLocation)
DOES_NOTHING(glReadPixels)
DOES_NOTHING(glReleaseShaderCompiler)
DOES_NOTHING(glRenderbufferStorage)
DOES_NOTHING(glScissor)
DOES_NOTHING(glShaderSource)
DOES_NOTHING(glStencilFunc)
DOES_NOTHING(glStencilOp)
DOES_NOTHING(glTexParameteri)
DOES_NOTHING(glUniform1f)
DOES_NOTHING(glUniform1i)
DOES_NOTHING(glUniform4f)
DOES_NOTHING(glUseProgram)
DOES_NOTHING(glVertexAttribPointer)
DOES_NOTHING(glViewport)
DOES_NOTHING(SDL_GL_SwapWindow)

long pixelsHandedOver, bytesMade, shadersCompiled;

/* Shared by all kinds of objects, so a texture and a buffer never get the same name. It is raised
   before use: the first name is 1, as 0 means "no object" to OpenGL. */
static unsigned last;
static void names(int count, unsigned* to) {
    while (count-- > 0) *to++ = ++last;
}
void glGenBuffers(int count, unsigned* to) { names(count, to); }
void glGenFramebuffers(int count, unsigned* to) { names(count, to); }
void glGenRenderbuffers(int count, unsigned* to) { names(count, to); }
void glGenTextures(int count, unsigned* to) { names(count, to); }
/* The count goes up once for a program, not for each of its shaders. */
unsigned glCreateProgram(void) { return shadersCompiled++, ++last; }
unsigned glCreateShader(unsigned kind) { return (void)kind, ++last; }
void glGetIntegerv(unsigned what, int* to) { (void)what, *to = 0; }
/* 1 reads as true, so a caller that asks whether compiling worked goes on as after a success. */
void glGetShaderiv(unsigned shader, unsigned what, int* to) { (void)shader, (void)what, *to = 1; }
void glGetProgramiv(unsigned program, unsigned what, int* to) { (void)program, (void)what, *to = 1; }
/* Needs its own answer, since the 0 of `nothing` would read as a framebuffer that cannot be drawn
   to. */
unsigned glCheckFramebufferStatus(unsigned target) { return (void)target, 0x8CD5u; /* complete */ }

void glTexImage2D(unsigned target, int level, int inner, int width, int height, int border, unsigned format,
                  unsigned type, const void* pixels) {
    (void)target, (void)level, (void)inner, (void)border, (void)format, (void)type;
    /* Four bytes a pixel whatever the format: 256 by 128 adds 131072. The 4L comes first so that
       the whole product is worked out as a long. */
    bytesMade += 4L * width * height;
    /* Null pixels only reserve room in OpenGL, so they count as made but not as handed over. */
    if (pixels) pixelsHandedOver += (long)width * height;
}
void glTexSubImage2D(unsigned target, int level, int x, int y, int width, int height, unsigned format, unsigned type,
                     const void* pixels) {
    (void)target, (void)level, (void)x, (void)y, (void)format, (void)type, (void)pixels;
    /* No bytes are added here, because glTexImage2D counted the storage when it was made. */
    pixelsHandedOver += (long)width * height;
}

/* SDL's windows, without a driver behind them. */
static void* window;
void* SDL_CreateWindow(const char* title, int x, int y, int width, int height, unsigned flags) {
    /* RTLD_NEXT looks past this library to the next one that has the name; a plain call would come
       back here without end. */
    void* (*create)(const char*, int, int, int, int, unsigned);
    *(void**)&create = dlsym(RTLD_NEXT, "SDL_CreateWindow");
    return window = create(title, x, y, width, height, flags & ~2u /* OpenGL */);
}
/* The window doubles as its own context, which gives the caller something other than null to take
   for success. */
void* SDL_GL_CreateContext(void* of) { return of; }
void* SDL_GL_GetCurrentContext(void) { return window; }
void* SDL_GL_GetCurrentWindow(void) { return window; }
/* Only forgets the window; it is not destroyed. From here on both "current" questions answer null. */
void SDL_GL_DeleteContext(void* context) { (void)context, window = 0; }
