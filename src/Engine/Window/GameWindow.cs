using System.Runtime.InteropServices;
using Engine.Drawing;
using Engine.Sound;
using Engine.UI;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>The game's window: draws sixty frames a second on the graphics card and passes on the player's input.</summary>
public sealed unsafe partial class GameWindow : IDeviceServices, IDisposable
{
    /// <summary>
    /// Number of font sizes whose glyphs are cached. Damage numbers that grow and shrink use hundreds of sizes, and each takes 75 KB of a large font.
    /// </summary>
    private const int LetterSizes = 64;

    /// <summary>Seconds without a frame after which the machine is assumed to have slept.</summary>
    private const double LongestHitch = 30;

    /// <summary>Milliseconds between two drawn frames while the screen rests, and between two looks at events while the game is minimised.</summary>
    private const int RestingPause = 333, AwayPause = 500;

    /// <summary>Seconds between two drawn frames while the player waits for the game, see <see cref="Screen.IsHurried"/>.</summary>
    private const double HurriedPause = 1.0 / 30;

    private readonly WindowFrame frame;
    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* glContext;
    private readonly GRContext graphics;
    private readonly CardMemory memory;
    private readonly Garbage garbage = new();
    private readonly WindowEvents events;
    private readonly FramePace pace = new();
    private readonly IDisposable[] signals;
    private SKSurface? surface;
    private Canvas? canvas;
    private (int Width, int Height) surfaceSize;
    private double lastAwake = Time.SinceStart;
    private double lastDrawn, secondsOwed;

    /// <param name="frame">Is shown already, and outlives this.</param>
    /// <exception cref="NotSupportedException">Says what the machine lacks.</exception>
    public GameWindow(WindowFrame frame)
    {
        this.frame = frame;
        window = frame.Window;
        glContext = SDL_GL_CreateContext(window);
        if (glContext == null)
            throw new NotSupportedException($"this machine lacks OpenGL: {SDL_GetError()}");

        SDL_GL_SetSwapInterval(1);
        // Skia finds OpenGL's functions under X11 by itself; on a Wayland desktop SDL has to look them up.
        using var gl = GRGlInterface.Create() ?? GRGlInterface.Create(name => SDL_GL_GetProcAddress(name));
        graphics = GRContext.CreateGl(gl) ?? throw new NotSupportedException("this machine's OpenGL is too old for the game");
        memory = new CardMemory(graphics);
        SKGraphics.SetFontCacheCountLimit(LetterSizes);
        events = new WindowEvents(window, frame);
        Device.Services = this;
        Texture.Arriving = [];
        Entrance.IsDrawn = true;
        signals =
        [
            PosixSignalRegistration.Create(PosixSignal.SIGINT, AskToClose), PosixSignalRegistration.Create(PosixSignal.SIGTERM, AskToClose),
            PosixSignalRegistration.Create(PosixSignal.SIGHUP, AskToClose), // from a terminal that is closed
        ];
    }

    string IDeviceServices.Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    bool IDeviceServices.KeepsScreenOn
    {
        set => _ = value ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
    }

    void IDeviceServices.OpenAddress(string address)
    {
        if (!SDL_OpenURL(address))
            Log.Warning($"'{address}' can't be opened: {SDL_GetError()}");
    }

    /// <summary>A message of the system's own, for when no game window can be opened. Does nothing without a screen.</summary>
    public static void ShowMessage(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);

    /// <summary>Bytes that the graphics card holds. Without a card they lie in the program's memory.</summary>
    public long BytesOnCard => memory.Bytes;

    /// <summary>Frames of the game for each picture. With more than one, hours pass in minutes.</summary>
    public int Speed { get; set; } = 1;

    /// <summary>Runs the game until it quits. Draw the first frame before, so that the player sees something at once.</summary>
    public void Run()
    {
        AudioDevice.Open(); // not before the player sees something: a machine may take its time to find its loudspeakers
        while (!GameLoop.HasQuit)
        {
            var wasAway = AppLife.IsAway;
            events.Read(wasAway ? AwayPause : Screen.IsResting ? RestLeft : 0);
            if (GameLoop.HasQuit)
                return; // the player has closed the window, and a further frame would miss what is gone

            NoticeSleep();
            CallPlayer();
            if (AppLife.IsAway)
            {
                if (!wasAway)
                    Garbage.CloseGaps();
                pace.Restart();
                continue;
            }

            if (Screen.IsResting)
                CatchUp();
            else if (Screen.IsHurried)
                Hurry();
            else
                GameLoop.Frame(pace.NextFrame());
            for (var more = Speed; more > 1 && !GameLoop.HasQuit; more--)
            {
                Time.PassAhead(Time.FixedStep);
                GameLoop.Frame(Time.FixedStep);
                garbage.Collect(lastDrawn);
            }

            if (!GameLoop.HasQuit && (!Screen.IsResting || RestLeft <= 0))
                Draw();
        }
    }

    /// <summary>Draws the game. While a needed picture is still being decoded, the previous frame stays.</summary>
    public void Draw()
    {
        var target = PrepareSurface();
        PicturePaints.FreeForgotten();
        memory.SendPictures(target.Target);
        UIPackages.MissedPicture = false;
        frame.Draw(target, surfaceSize.Width, surfaceSize.Height);
        graphics.Flush();
        if (!UIPackages.MissedPicture)
            SDL_GL_SwapWindow(window);
        memory.FreeUnused(lastDrawn);
        garbage.Collect(lastDrawn);
        frame.Show(UIRoot.Instance.Cursor);
        lastDrawn = Time.SinceStart;
    }

    public void Dispose()
    {
        foreach (var signal in signals)
            signal.Dispose();
        AudioDevice.Close();
        Texture.Arriving = null;
        surface?.Dispose();
        PicturePaints.FreeForgotten(all: true);
        graphics.Dispose();
        SDL_GL_DestroyContext(glContext);
    }

    private int RestLeft => RestingPause - (int)((Time.SinceStart - lastDrawn) * 1000);

    /// <summary>Runs the frames of a pause together, so that the processor can sleep in between.</summary>
    private void CatchUp()
    {
        const double most = 1;
        secondsOwed = Math.Min(secondsOwed + pace.Passed(), most);
        for (; secondsOwed >= Time.FixedStep && !GameLoop.HasQuit; secondsOwed -= Time.FixedStep)
            GameLoop.Frame(Time.FixedStep);
    }

    /// <summary>Runs frames until the next one is to be drawn. Each brings in the results of other threads.</summary>
    private void Hurry()
    {
        do
        {
            GameLoop.Frame(pace.Passed());
            SDL_Delay(1);
        }
        while (Screen.IsHurried && !GameLoop.HasQuit && Time.SinceStart - lastDrawn < HurriedPause);
    }

    /// <summary>Detects that the machine has slept, which the system doesn't report: nothing else delays a frame for so long.</summary>
    private void NoticeSleep()
    {
        var now = Time.SinceStart;
        if (now - lastAwake > LongestHitch && !AppLife.IsAway)
        {
            AppLife.Leave();
            AppLife.Return();
            pace.Restart();
        }

        lastAwake = now;
    }

    /// <summary>Turns a signal to stop the program into closing the window, so that the player's data are saved.</summary>
    private static void AskToClose(PosixSignalContext signal)
    {
        signal.Cancel = true;
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    private Canvas PrepareSurface()
    {
        var (width, height) = frame.Pixels;
        if (canvas != null && surfaceSize == (width, height))
            return canvas;

        surface?.Dispose();
        surfaceSize = (width, height);
        PictureSource.FitWindow(ScreenFit.Into(width, height).Scale);
        const uint rgba8 = 0x8058;
        using var screen = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, rgba8));
        surface = SKSurface.Create(graphics, screen, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new NotSupportedException("the window can't be drawn on");
        if (canvas == null)
            canvas = new Canvas(surface.Canvas) { Card = graphics };
        else
            canvas.Target = surface.Canvas;
        return canvas;
    }
}
