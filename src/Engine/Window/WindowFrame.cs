using Engine.UI;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Icon, cursor, full screen, and the position where the window opens again.</summary>
internal sealed unsafe class WindowFrame
{
    private const int IconSize = 128;

    /// <summary>Room for a title bar that the system has not made yet.</summary>
    private const int TitleBar = 64;

    private readonly SDL_Window* window;
    private readonly string? placeFile;
    private readonly Dictionary<Cursor, nint> cursors = [];
    private WindowPlace place;
    private Cursor shown;

    /// <summary>Shows the hidden new window at its last position.</summary>
    public WindowFrame(SDL_Window* window, string? placeFile)
    {
        this.window = window;
        this.placeFile = placeFile;
        NotePlace();
        if (placeFile != null && WindowPlace.Read(placeFile) is { } last)
            Restore(last);
        SDL_ShowWindow(window);
        if (!IsFullScreen && !Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED))
            Put(place); // only now some systems know how high the title bar is
    }

    private bool IsFullScreen => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);

    public void ToggleFullScreen() => SDL_SetWindowFullscreen(window, !IsFullScreen);

    public void SetIcon(Picture icon)
    {
        using var image = icon.ToImage(IconSize, IconSize);
        using var pixels = new SKBitmap(new SKImageInfo(IconSize, IconSize, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        image.ReadPixels(pixels.Info, pixels.GetPixels());
        var surface = SDL_CreateSurfaceFrom(
            IconSize, IconSize, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }

    public void Show(Cursor cursor)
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

    /// <summary>Called when the window was moved or resized.</summary>
    public void NotePlace()
    {
        if (IsFullScreen || Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;

        int x, y, width, height;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_GetWindowSize(window, &width, &height);
        place = new WindowPlace(x, y, width, height, IsMaximized: false, IsFullScreen: false);
    }

    public void KeepPlace()
    {
        place = place with { IsMaximized = Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED), IsFullScreen = IsFullScreen };
        if (placeFile != null)
            place.Write(placeFile);
    }

    private void Restore(WindowPlace last)
    {
        Put(last, last.IsMaximized || last.IsFullScreen ? TitleBar : 0);
        if (last.IsMaximized)
            SDL_MaximizeWindow(window);
        if (last.IsFullScreen)
            SDL_SetWindowFullscreen(window, true);
    }

    /// <summary>Moves and shrinks the window as far as it takes for all of it to lie on a display, with its title bar.</summary>
    /// <param name="roomAbove">What the title bar takes at least.</param>
    private void Put(WindowPlace wanted, int roomAbove = 0)
    {
        var area = new SDL_Rect { x = wanted.X, y = wanted.Y, w = wanted.Width, h = wanted.Height };
        SDL_Rect display;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&area), &display))
            return;

        int top, left, bottom, right;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        top = Math.Max(top, roomAbove);
        var fitting = wanted.Within(display.x + left, display.y + top, display.w - left - right, display.h - top - bottom);
        if (fitting == place)
            return;

        place = fitting;
        SDL_SetWindowSize(window, place.Width, place.Height);
        SDL_SetWindowPosition(window, place.X, place.Y);
    }

    private bool Has(SDL_WindowFlags flags) => (SDL_GetWindowFlags(window) & flags) != 0;
}
