using Engine.Drawing;
using Engine.UI;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>
/// The window by itself: it is made hidden, shows the first picture, and has icon, cursor, full screen and the position where it opens again.
/// A <see cref="GameWindow"/> lets the game run in it.
/// </summary>
public sealed unsafe class WindowFrame : IDisposable
{
    /// <summary>Height of a new window as a fraction of the desktop's height.</summary>
    private const float ShareOfDesktop = 0.92f;

    private const int IconSize = 128;

    private readonly Dictionary<Cursor, nint> cursors = [];
    private string? placeFile;
    private WindowPlace place;

    /// <summary>Whether the window was maximised or full screen from the beginning: nobody knows yet how high its title bar will be.</summary>
    private bool isLargeSinceStart;

    private Cursor shown;
    private Surround? surround;

    /// <param name="windowClass">The name by which the desktop groups this program's windows.</param>
    /// <exception cref="NotSupportedException">Says what the machine lacks.</exception>
    public WindowFrame(string? windowClass = null)
    {
        if (windowClass != null)
            SDL_SetHint(SDL_HINT_APP_ID, windowClass);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"); // the click that brings the window to the front also presses what it hits
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"); // the first picture doesn't wait for the graphics card
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new NotSupportedException($"there is no screen to show the game on: {SDL_GetError()}");

        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        if (OperatingSystem.IsMacOS())
        {
            // Otherwise it gives the OpenGL of 2006.
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        }

        var (width, height) = FirstSize();
        Window = SDL_CreateWindow(
            "", width, height,
            SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (Window == null)
            throw new NotSupportedException($"the window can't be opened: {SDL_GetError()}");

        SDL_SetWindowMinimumSize(Window, Screen.Width / 6, Screen.Height / 6);
        NotePlace();
    }

    internal SDL_Window* Window { get; }

    internal (int Width, int Height) Pixels
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Window, &width, &height);
            return (Math.Max(1, width), Math.Max(1, height));
        }
    }

    private bool IsFullScreen => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    /// <summary>Shows the hidden new window at its last position.</summary>
    /// <param name="placeFile">Stores size and position between two runs.</param>
    public void Show(string title, string? placeFile = null)
    {
        SDL_SetHint(SDL_HINT_APP_NAME, title);
        SDL_SetWindowTitle(Window, title);
        this.placeFile = placeFile;
        if (placeFile != null && WindowPlace.Read(placeFile) is { } last)
            Restore(last);
        SDL_ShowWindow(Window);
        if (IsFullScreen || Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
            SDL_SyncWindow(Window); // it grows only now, and the first picture shall fill it
        else
            Put(place); // only now some systems know how high the title bar is
    }

    /// <summary>
    /// Shows the game as it is now, drawn by the processor: the graphics card takes another 150 ms until it can draw, and the start 100 ms longer.
    /// Only before there is a <see cref="GameWindow"/>.
    /// </summary>
    /// <returns>False if the card has to show it after all: Wayland would need it even for this, and other systems but X11 are untried.</returns>
    public bool ShowFirstPicture()
    {
        if (SDL_GetCurrentVideoDriver() != "x11")
            return false;

        var screen = SDL_GetWindowSurface(Window);
        if (screen == null || screen->format != SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888)
            return false;

        var info = new SKImageInfo(screen->w, screen->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using (var surface = SKSurface.Create(info, screen->pixels, screen->pitch))
            Draw(new Canvas(surface.Canvas), info.Width, info.Height);
        var isShown = SDL_UpdateWindowSurface(Window);
        SDL_DestroyWindowSurface(Window);
        return isShown;
    }

    /// <summary>Sets the picture that is shown beside the game in a wide window.</summary>
    public void SetSurround(Picture? picture)
    {
        surround?.Dispose();
        surround = picture == null ? null : new Surround(picture);
    }

    public void SetIcon(Picture icon)
    {
        using var image = icon.ToImage(IconSize, IconSize);
        using var pixels = new SKBitmap(new SKImageInfo(IconSize, IconSize, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        image.ReadPixels(pixels.Info, pixels.GetPixels());
        var surface = SDL_CreateSurfaceFrom(
            IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(Window, surface);
        SDL_DestroySurface(surface);
    }

    public void Dispose()
    {
        place = place with { IsMaximized = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), IsFullScreen = IsFullScreen };
        if (placeFile != null)
            place.Write(placeFile);
        surround?.Dispose();
        SDL_DestroyWindow(Window);
        SDL_Quit();
    }

    /// <summary>The size of a new window: as high as the desktop allows.</summary>
    internal static (int Width, int Height) FirstSize()
    {
        SDL_Rect desktop;
        var height = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &desktop) ? desktop.h * ShareOfDesktop : 1000;
        return ((int)(height * Screen.Width / Screen.Height), (int)height);
    }

    /// <summary>Draws the game, and what is beside it.</summary>
    internal void Draw(Canvas canvas, int width, int height)
    {
        var screen = canvas.Target;
        var fit = ScreenFit.Into(width, height);
        screen.Clear(SKColors.Black);
        if (!Screen.IsResting) // then all is dark
            surround?.Draw(screen, fit, width, height);
        screen.Save();
        fit.Apply(screen);
        GameLoop.Draw(canvas);
        screen.Restore();
    }

    internal void ToggleFullScreen() => SDL_SetWindowFullscreen(Window, !IsFullScreen);

    internal void Show(Cursor cursor)
    {
        if (cursor == shown)
            return;

        if (!cursors.TryGetValue(cursor, out var made))
        {
            cursors[cursor] = made = (nint)SDL_CreateSystemCursor(cursor switch
            {
                Cursor.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                Cursor.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
        }

        shown = cursor;
        SDL_SetCursor((SDL_Cursor*)made);
    }

    /// <summary>Called when the window was moved, resized or restored.</summary>
    internal void NotePlace()
    {
        if (IsFullScreen || Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;

        var last = place;
        int x, y, width, height;
        SDL_GetWindowPosition(Window, &x, &y);
        SDL_GetWindowSize(Window, &width, &height);
        place = new WindowPlace(x, y, width, height, IsMaximized: false, IsFullScreen: false);
        if (!isLargeSinceStart)
            return;

        isLargeSinceStart = false;
        Put(last);
    }

    private void Restore(WindowPlace last)
    {
        isLargeSinceStart = last.IsMaximized || last.IsFullScreen;
        Put(last);
        if (last.IsMaximized)
            SDL_MaximizeWindow(Window);
        if (last.IsFullScreen)
            SDL_SetWindowFullscreen(Window, true);
    }

    /// <summary>Moves and shrinks the window as far as it takes for all of it to lie on a display, with its title bar.</summary>
    private void Put(WindowPlace wanted)
    {
        var area = new SDL_Rect { x = wanted.X, y = wanted.Y, w = wanted.Width, h = wanted.Height };
        SDL_Rect display;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&area), &display))
            return;

        int top, left, bottom, right;
        SDL_GetWindowBordersSize(Window, &top, &left, &bottom, &right);
        var fitting = wanted.Within(display.x + left, display.y + top, display.w - left - right, display.h - top - bottom);
        if (fitting == place)
            return;

        place = fitting;
        SDL_SetWindowSize(Window, place.Width, place.Height);
        // Some window managers ignore it if the frame's corner shall go to where the picture's corner is now, so the window steps aside first.
        SDL_SetWindowPosition(Window, place.X + 1, place.Y + 1);
        SDL_SetWindowPosition(Window, place.X, place.Y);
    }

    private bool Has(SDL_WindowFlags flags) => (SDL_GetWindowFlags(Window) & flags) != 0;
}
