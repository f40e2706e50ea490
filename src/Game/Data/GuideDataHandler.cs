using Game.Core;

namespace Game.Data;

/// <summary>How far the player is in the tutorial.</summary>
// TODO: tutorial
public sealed class GuideDataHandler : SingletonData<GuideDataHandler>
{
    public bool isGuiding { get; private set; }

    /// <summary>Between stages the battle waits for the player to follow.</summary>
    public bool holdsBattle => isGuiding;

    /// <summary>Tells the tutorial of a moment at which it may have something to say.</summary>
    public static void PostNotification(string notificationName, object? source = null, object? userInfo = null)
    {
        if (notificationName.Length > 0)
            NotificationCenter.Default.Post(notificationName, source, userInfo);
    }

    protected override void OnInit() { }
}
