/*
 * Adds small helpers for update listeners, collecting animations and the guide's gesture.
 */
namespace Game.App;

partial class Global
{
    public void removeUpdateTime(IUpdateTimeObject o) => updateTimeObjects.Remove(o);

    public void CollectObjectAnimation(ObjectKeyCount product, Vector2 startPos, Vector2 size, bool isAdd = true, float scale = 1) =>
        CollectObjectsAnimation([product], startPos, size, isAdd, scale);

    /// <summary>
    /// True for each control type except User and Guide.
    /// </summary>
    public bool DontTriggerAnimation => controlType is not (GlobalControlType.User or GlobalControlType.Guide);

    public void HideGesture()
    {
        // Without a guide layer or a gesture there is nothing to hide, and the call does nothing.
        if (GuideLayer?.guideGesture is { } hand)
            hand.HadEffect = hand.HadGestures = false;
    }

    public const int resourceAnimeOrder = 100;
}
