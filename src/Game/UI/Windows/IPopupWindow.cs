namespace Game.UI;

/// <summary>Any window, whatever its content.</summary>
public interface IPopupWindow
{
    /// <summary>Its content.</summary>
    UIComponent? MainNode { get; }

    /// <summary>Whether the windows beneath are visible beside it.</summary>
    bool HasBackgroundAlphaChannel { get; set; }

    string PackageName { get; set; }

    /// <summary>The name by which code and the tutorial find it.</summary>
    string ResourceName { get; set; }

    /// <summary>Opacity of the dark layer behind it.</summary>
    float BackgroundAlpha { get; set; }

    /// <summary>False for windows that the back key doesn't close.</summary>
    bool CanAppQuit { get; }

    /// <summary>Whether it is opening or closing, so that the back key is ignored.</summary>
    bool ProhibitAppQuit { get; set; }

    /// <summary>Whether it is fully open.</summary>
    bool OnShowWindow { get; set; }

    bool CanQuit();

    bool CanShowTopResource { get; set; }

    /// <summary>Closes it like its close button, and calls back when it has left the screen.</summary>
    void CloseWindowDoEvent(Action action);

    void addRemovedFromStageEvent(Action action);

    /// <summary>Called when a window opens over it.</summary>
    void OnCovered();

    /// <summary>Called when the window above it closes.</summary>
    void reloadTopResource();

    void HideImmediately();

    bool hadHideImmediately { get; }
}
