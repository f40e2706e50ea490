namespace Game.UI;

/// <summary>
/// Animations that end by themselves. They count real seconds, also for figures on the battlefield that run on the battle's time.
/// Methods with "AsINode" are for the field, the others for figures in a graph of a screen.
/// </summary>
public partial class SkeletonAnimation
{
    private const string Animate = "Animate";

    /// <param name="removeGraph">Removes the graph as well; otherwise it is left empty.</param>
    /// <returns>Seconds until the end, 0 without such an animation.</returns>
    public float runRemoveActionByAnimation(string name, float delay = 0, bool show = false, bool removeGraph = true)
    {
        if (graph is not { } shown || !hasAnimation(name))
            return 0;

        var play = BeginOnScreen(shown, delay, show);
        Add(play, name);
        play.OnCompleted = removeGraph ? UIAction.removeCallBack(shown) : () => shown.Native = null;
        return play.Duration;
    }

    public void runSeriesAnimationAsINode(IReadOnlyList<string> list, float delay = 0, bool show = false)
    {
        if (BeginOnField(delay, show) is { } play)
            AddSeries(play, list, goOn: true);
    }

    public float runRemoveActionByAnimationAsINode(string name, float delay = 0, bool show = false)
    {
        if (!hasAnimation(name) || BeginOnField(delay, show) is not { } play)
            return 0;

        Add(play, name);
        play.OnCompleted = removeFromParent;
        return play.Duration;
    }

    public float runHideActionByAnimationAsINode(string name, float delay = 0, bool show = false)
    {
        if (!hasAnimation(name) || BeginOnField(delay, show, hides: true) is not { } play)
            return 0;

        Add(play, name);
        play.OnCompleted = INodeAction.hideCallBack(this);
        return play.Duration;
    }

    /// <summary>Stops the current animation in the graph.</summary>
    private static TweenSequence BeginOnScreen(Graph shown, float delay, bool show)
    {
        UIAction.stopActionByTag(shown, Animate);
        var play = UIAction.createSequence(shown);
        Wait(play, delay, show, visible => shown.Visible = visible);
        return play;
    }

    /// <summary>Completes the figure's previous animation. Null if that has removed the figure.</summary>
    private TweenSequence? BeginOnField(float delay, bool show, bool hides = false)
    {
        INodeAction.stopActionByTag(this, Animate);
        if (IsRemoved)
            return null;

        if (hides)
            visible = true; // the play before may have hidden it
        var play = SkeletonAnimationAction.createSequence(this);
        Wait(play, delay, show, value => visible = value);
        return play;
    }

    private static void Wait(TweenSequence play, float delay, bool show, Action<bool> setVisible)
    {
        play.Tag = Animate;
        play.Wait(delay);
        if (!show)
            return;

        setVisible(delay <= 0);
        if (delay > 0)
            play.Call(() => setVisible(true));
    }

    private void AddSeries(TweenSequence play, IReadOnlyList<string> names, bool goOn)
    {
        for (var i = 0; i < names.Count; i++)
            Add(play, names[i], goOn && i == names.Count - 1);
    }

    /// <summary>Starts the first animation at once, so that the figure is never seen in another pose.</summary>
    private void Add(TweenSequence play, string name, bool loop = false)
    {
        if (play.Duration > 0)
            play.Call(() => setAnimation(name, loop));
        else
            setAnimation(name, loop);
        if (!loop)
            play.Wait(getAnimationDuration(name));
    }
}
