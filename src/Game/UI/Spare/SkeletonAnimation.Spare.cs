/*
 * Reads bones of a skeleton figure and plays animations, some of which end by hiding or removing
 * it. Most of the playing methods work on graph, the screen element that shows the figure, and do
 * nothing without one; those ending in AsINode work on this node itself. A series is filled into
 * one sequence by AddSeries, and the last step hangs on the sequence's OnCompleted.
 */
namespace Game.UI;

partial class SkeletonAnimation
{
    public bool needSortingGroup => true;

    public Bone? getBoneByName(string? boneName) => state.FindBone(boneName);

    public Vector2 getBonePosition(UIObject t, Bone bone) => InSpaceOf(t, bone.PositionInFigure);

    /// <summary>
    /// A bone that is not found gives a scale of zero, not one.
    /// </summary>
    public Vector2 getBoneScale(string? boneName) => getBoneByName(boneName)?.Scale ?? Vector2.Zero;

    /// <summary>
    /// Drops the sign, for example of a mirrored bone: (-1, 2) becomes (1, 2).
    /// </summary>
    public Vector2 getAbsBoneScale(string? boneName) => Vector2.Abs(getBoneScale(boneName));

    public float getBoneRotation(Bone? bone) => bone?.RotationInFigure ?? 0;

    /// <summary>The change lasts until the next pose.</summary>
    public void setBoneRotation(Bone bone, float angle) => bone.Rotation = angle;

    /// <summary>Plays animations one after the other; the last one is repeated.</summary>
    /// <param name="delay">Seconds before it begins.</param>
    /// <param name="show">Whether the figure stays hidden until then.</param>
    public void runSeriesAnimation(IReadOnlyList<string> list, float delay = 0, bool show = false)
    {
        if (graph != null)
            AddSeries(BeginOnScreen(graph, delay, show), list, goOn: true);
    }

    /// <summary>
    /// Returns the length of the sequence, so that a caller can time what follows. A result of 0
    /// can mean that nothing was started, for lack of a graph or of the animation.
    /// </summary>
    public float runHideActionByAnimation(string name, float delay = 0, bool show = false)
    {
        if (graph is not { } shown || !hasAnimation(name))
            return 0;

        // An earlier run ends by hiding the graph, so without this a second one would play unseen.
        shown.Visible = true;
        var play = BeginOnScreen(shown, delay, show);
        Add(play, name);
        play.OnCompleted = UIAction.hideCallBack(shown);
        return play.Duration;
    }

    /// <summary>Fades the figure out, and removes it after twice the duration.</summary>
    public void runRemoveActionByFadeOut(float duration)
    {
        if (graph is not { } shown)
            return;

        var fade = Tween.To(shown, static shown => shown.Alpha, static (shown, value) => shown.Alpha = value, 0, duration);
        UIAction.createSequence(shown).Append(fade).Wait(duration).OnCompleted = UIAction.removeCallBack(shown);
    }

    public void runRemoveActionBySeriesAnimation(IReadOnlyList<string> list)
    {
        if (graph is not { } shown)
            return;

        var play = UIAction.createSequence(shown);
        // With goOn false the last animation is not repeated, so the sequence can complete and the
        // graph is removed.
        AddSeries(play, list, goOn: false);
        play.OnCompleted = UIAction.removeCallBack(shown);
    }

    /// <summary>
    /// The wait follows the fade, so with a duration of 0.5 the node is invisible after 0.5 and
    /// removed after 1.
    /// </summary>
    public void runRemoveActionByFadeOutAsINode(float duration) =>
        SkeletonAnimationAction.createSequence(this).Append(INodeAction.fadeOut(this, duration)).Wait(duration)
            .OnCompleted = removeFromParent;

    /// <summary>
    /// Needs no graph: both the sequence and the removal belong to this node.
    /// </summary>
    public void runRemoveActionBySeriesAnimationAsINode(IReadOnlyList<string> list)
    {
        var play = SkeletonAnimationAction.createSequence(this);
        AddSeries(play, list, goOn: false);
        play.OnCompleted = removeFromParent;
    }
}
