using CommonUI;

namespace EducationUI;

/// <summary>The hand that points at the button to press. It goes with the button's page, and at any touch.</summary>
public partial class EducationNode
{
    private Vector2 gestureOffset;

    public UIObject? curGestureObj { get; private set; }

    public GestureNode? gestureNode { get; private set; }

    /// <param name="offset">The distance from the centre of the element.</param>
    /// <param name="delay">Seconds to wait, so that the element's page can slide in.</param>
    public void setGesture(UIObject? gObj, Vector2 offset = default, float delay = 0.5f)
    {
        (curGestureObj, gestureOffset) = (gObj, offset);
        Scope.After(delay, showGestureNode);
    }

    public void showGestureNode()
    {
        if (curGestureObj is not { } target || !UIRoot.Instance.IsInReach(target))
            return; // the player has left the page meanwhile, or opened a window over it

        var hand = gestureNode ??= lazyStartGestureNode();
        UIRoot.Instance.AddChild(hand); // moves it above windows opened since
        hand.Position = MiddleOf(target) + gestureOffset;
        hand.Visible = true;
    }

    public void hideGestureNode(EventContext context) => gestureNode?.Visible = false;

    private GestureNode lazyStartGestureNode()
    {
        var hand = GestureNode.CreateInstance()!;
        (hand.Scale, hand.Touchable) = (new Vector2(0.75f), false);
        var touches = UIRoot.Instance.TouchBegan;
        touches.AddCapture(hideGestureNode);
        Scope.EveryFrame(_ => hand.Visible = hand.Visible && curGestureObj is { } target && UIRoot.Instance.IsInReach(target));
        Scope.Defer(() =>
        {
            touches.Remove(hideGestureNode);
            hand.Dispose();
            gestureNode = null;
        });
        return hand;
    }
}
