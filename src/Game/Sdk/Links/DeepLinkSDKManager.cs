/*
 * Queues links from any thread and follows them from a UITimers callback, which InitManager must
 * register first. Each call takes at most one link: an invitation goes to ChannelManager, another
 * known kind to PopupManager, and unreadable text only shows a toast.
 */
using System.Collections.Concurrent;
using EducationUI;

namespace Game.Sdk;

/// <summary>Handles links that the program was opened with, once the main screen exists.</summary>
public sealed class DeepLinkSDKManager : SingletonData<DeepLinkSDKManager>
{
    private readonly ConcurrentQueue<string> waiting = new();

    public static bool HasWaitingLink => !Instance.waiting.IsEmpty;

    public static void InitManager() => UITimers.AddFrame(Instance.FollowWaiting);

    /// <summary>May be called on any thread.</summary>
    public static void Receive(string link) => Instance.waiting.Enqueue(link);

    protected override void OnInit() { }

    private static void Instance_LinkActivated(GameLink link)
    {
        PopupManager.Instance.AddURLScheme(link.Query);
        PopupManager.Instance.TriggerPopupOption();
    }

    private void FollowWaiting()
    {
        // TryDequeue stands last because it removes the link: while the scene isn't ready, the
        // earlier conditions return and the link stays queued.
        if (waiting.IsEmpty || !Global.Instance.IsEduScene() || EducationNode.Instance is not { destroying: false }
            || !waiting.TryDequeue(out var text))
            return;

        if (GameLink.Read(text) is not { } link)
            Toast.Show("这个链接打不开");
        else if (link.Kind == GameLink.Invite)
            ChannelManager.Instance.onDeepLinking(link.Query);
        else
            Instance_LinkActivated(link);
    }
}
