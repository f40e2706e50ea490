using System.ComponentModel;
using System.Diagnostics;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Draws the player's attention to the window. Any thread may ask for it; the window's own loop does it, also while minimised.</summary>
public sealed unsafe partial class GameWindow
{
    private volatile bool isInFront = true, wantsFront, wantsAttention;

    bool IDeviceServices.IsInFront => isInFront;

    void IDeviceServices.ComeToFront() => wantsFront = true;

    void IDeviceServices.Notify(string title, string text)
    {
        try
        {
            Process.Start("notify-send", ["--", title, text]).Dispose();
        }
        catch (Win32Exception)
        {
            wantsAttention = true;
        }
    }

    private void CallPlayer()
    {
        isInFront = !AppLife.IsAway && (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;
        if (wantsFront)
        {
            wantsFront = false;
            if (AppLife.IsAway)
                SDL_RestoreWindow(window);
            SDL_RaiseWindow(window);
        }

        if (wantsAttention)
        {
            wantsAttention = false;
            SDL_FlashWindow(window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
        }
    }
}
