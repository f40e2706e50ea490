namespace Game.UI;

/// <summary>Any window, whatever it shows.</summary>
public interface IPopupWindow
{
    /// <summary>What it shows.</summary>
    UIComponent? MainNode { get; }

    /// <summary>The windows beneath are seen beside it.</summary>
    bool HasBackgroundAlphaChannel { get; set; }

    string PackageName { get; set; }

    /// <summary>By this it is found, and by this the tutorial knows it.</summary>
    string ResourceName { get; set; }

    /// <summary>How dark everything behind it gets.</summary>
    float BackgroundAlpha { get; set; }

    /// <summary>False for windows that the back key doesn't close.</summary>
    bool CanAppQuit { get; }

    /// <summary>It is opening or closing: the back key has to wait.</summary>
    bool ProhibitAppQuit { get; set; }

    /// <summary>It is fully open.</summary>
    bool OnShowWindow { get; set; }

    bool CanQuit();

    bool CanShowTopResource { get; set; }

    /// <summary>Closes it as its close button does, and calls back when it has left the screen.</summary>
    void CloseWindowDoEvent(Action action);

    void addRemovedFromStageEvent(Action action);

    /// <summary>The window above it closes.</summary>
    void reloadTopResource();

    void HideImmediately();

    bool hadHideImmediately { get; }
}
