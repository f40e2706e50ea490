using System.Numerics;
using Game.Core;

namespace Game.App;

/// <summary>What is there whatever the scene: short notices over everything.</summary>
// TODO: application object
public sealed class Global : SingletonData<Global>
{
    /// <summary>Wait to be shown, the oldest first.</summary>
    // TODO: toasts - show them
    public List<NoticeStruct> showNoticeStructs { get; } = [];

    /// <summary>So many want the player to act with several fingers at once.</summary>
    // TODO: application object - tell the toolkit
    public int multiTouchCount { get; private set; }

    public void increaseMultiTouchCount() => multiTouchCount++;

    public void decreaseMultiTouchCount() => multiTouchCount--;

    /// <param name="merge">Show it together with others of the same moment.</param>
    public void showNoticeInformationNodeByString(string title, Vector2 pos, bool merge = false) =>
        showNoticeStructs.Add(new NoticeStruct(title, pos));

    protected override void OnInit() { }
}
