using Engine.Window;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Benchmarks;

/// <summary>
/// The least that a window of the game's size can be: opens, clears itself once and says so. <see cref="StartBenchmark"/> runs it
/// as a program.
/// </summary>
internal static unsafe class BareWindow
{
    public const string Command = "bare-window";

    public static void Show()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        var (width, height) = WindowFrame.FirstSize();
        var window = SDL_CreateWindow("bare", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        SDL_GL_CreateContext(window);
        using var gl = GRGlInterface.Create();
        using var graphics = GRContext.CreateGl(gl);
        using var screen = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, 0x8058));
        using var surface = SKSurface.Create(graphics, screen, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        surface.Canvas.Clear(SKColors.Red);
        graphics.Flush();
        SDL_GL_SwapWindow(window);
        Console.WriteLine(StartBenchmark.FirstFrame);
    }
}
