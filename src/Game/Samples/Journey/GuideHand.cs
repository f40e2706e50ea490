using GuideUI;

namespace Game.Samples;

/// <summary>The position that the tutorial's hand points at.</summary>
public static class GuideHand
{
    private static GuideNodeLayer? Overlay => Global.Instance.GuideLayer;

    /// <summary>Null while no guide runs, or while it waits.</summary>
    public static Vector2? Place => Overlay is not { } overlay ? null
        : overlay.guideGesture.HadGestures ? overlay.guideGesture.Position
        : UIRoot.Instance.Children.OfType<CommonUI.GestureNode>().FirstOrDefault(static hand => hand.Visible) is { } own ? own.Position
        : overlay.npcDialogNode.Visible || overlay.tapHint.Visible ? overlay.npcDialogNode.Center
        : null;
}
