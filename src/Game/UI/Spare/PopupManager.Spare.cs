using Option = Game.UI.PopupNodeOption;

namespace Game.UI;

partial class PopupManager
{
    /// <summary>Puts a window beneath another one.</summary>
    public void ShowWindowAfter(Window window, Window cover) =>
        UIRoot.Instance.AddChildAt(window, UIRoot.Instance.GetChildIndex(cover));

    public bool CheckTopWindow(string resourceName) => GetTopWindow()?.ResourceName == resourceName;

    // For places that show no message.
    public void ProcessErrorCode(ServerErrorCode code, int costId = 0, Action? callback = null) { }

    public void ProcessErrorCodeForLackCount(ServerErrorCode code, double lackCount = 0, Action? callback = null) { }

    public void CloseLoadingWindow() { }

    public void PostNotification(string content) { }

    public void clearStartOption()
    {
        startName = "";
        startAction = OpenAction;
    }

    private int _notificationId;

    /// <summary>Called when the player opened the game by a notification of the system.</summary>
    public void AddNotificationId(int notificationId)
    {
        if (notificationId < 1)
            return;

        _notificationId = notificationId;
        AddPopupOption(Option.NotificationLink);
    }

    public void RemoveAnimation(AnimationOption option) => _aniOption &= ~option;

    public bool HasAniOption(AnimationOption option) => (_aniOption & option) != 0;
}
