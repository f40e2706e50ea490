using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A timeline of a component: moves, fades and changes its parts, and calls code at its named keyframes.</summary>
public sealed class Transition : IMotion
{
    private readonly UIComponent owner;
    private readonly TransitionPlan plan;
    private Dictionary<string, Action>? hooks;

    // Values that code has set for keyframes, by step; null where the layout's own value holds.
    private LayoutValue?[]? starts, ends;
    private LayoutValue[] from = [];
    private bool[] isMoving = [];

    private Action? completed;
    private float time;
    private float wait;
    private int next;
    private int roundsLeft;
    private bool reversed;

    /// <summary>Changes with every play and stop, so that a step notices when its hook called either.</summary>
    private int play;

    internal Transition(UIComponent owner, TransitionPlan plan)
    {
        this.owner = owner;
        this.plan = plan;
    }

    public string Name => plan.Source.Name;

    public bool Playing { get; private set; }

    /// <summary>Seconds of one round at normal speed.</summary>
    public float Duration => plan.Duration;

    /// <summary>May be changed while it plays, for example to speed it up.</summary>
    public float TimeScale { get; set; } = 1;

    /// <summary>Stops while the game is paused. By default it runs on real time.</summary>
    public bool FollowsGameTime { get; set; }

    /// <summary>Starts it. If it is already playing, it starts again without calling the earlier <paramref name="onComplete"/>.</summary>
    /// <param name="times">Number of rounds; below 0 it never ends.</param>
    public void Play(Action? onComplete = null, int times = 1, float delay = 0)
    {
        if (owner.IsDisposed)
            return;

        play++;
        completed = onComplete;
        roundsLeft = times == 0 ? 1 : times;
        wait = delay;
        reversed = false;
        Playing = true;
        TimeScale = TimeScale <= 0 ? 1 : TimeScale;
        Rewind();
        Motions.Add(this);
        if (delay <= 0)
            GoTo(0); // what begins at once is seen in this very frame
    }

    /// <summary>Plays it from the end to the beginning.</summary>
    public void PlayReverse()
    {
        Play();
        if (!Playing)
            return;

        for (var i = 0; i < plan.Steps.Length; i++)
        {
            if (plan.Steps[i].Kind == LayoutStepKind.Tween)
                from[i] = StartOf(i);
        }

        reversed = true;
        time = Duration;
        ShowBackwards();
    }

    /// <summary>Jumps to the end without calling hooks or the end's callback.</summary>
    public void Stop()
    {
        if (!Playing)
            return;

        play++;
        Playing = false;
        completed = null;
        foreach (var mark in plan.Marks)
        {
            var step = plan.Steps[mark.Step];
            if (step.Kind == LayoutStepKind.Set || (step.Kind == LayoutStepKind.Tween && mark.IsEnd))
                Write(mark.Step, EndOf(mark.Step));
        }
    }

    /// <summary>Runs an action whenever playing reaches the keyframe of that name. It replaces an earlier one.</summary>
    public void SetHook(string label, Action action)
    {
        if (Array.Exists(plan.Steps, step => step.Label == label || step.EndLabel == label))
            (hooks ??= [])[label] = action;
        else
            WarnOfMissing(label);
    }

    /// <summary>Replaces the value of a keyframe, for example the end of a flight in the parent's units.</summary>
    public void SetValue(string label, params ReadOnlySpan<float> values)
    {
        Span<float> four = [0, 0, 0, 0];
        values[..Math.Min(4, values.Length)].CopyTo(four);
        SetValue(label, new LayoutValue(four[0], values.Length == 1 ? four[0] : four[1], four[2], four[3]));
    }

    public void SetValue(string label, Color color) => SetValue(label, new LayoutValue(color.R, color.G, color.B, color.A));

    public void SetValue(string label, string text) => SetValue(label, new LayoutValue(text));

    public override string ToString() => $"the transition '{Name}' of {owner}";

    bool IMotion.Advance(float realSeconds)
    {
        if (!Playing || owner.IsDisposed)
            return false;

        var by = (FollowsGameTime ? Time.Delta : realSeconds) * TimeScale;
        if (wait > 0)
        {
            wait -= by;
            if (wait > 0)
                return true;

            by = -wait;
            wait = 0;
        }

        if (reversed)
            GoBack(by);
        else
            GoTo(time + by);
        return Playing;
    }

    internal void OnRoot(bool now)
    {
        if (!plan.Source.AutoPlay)
            return;

        if (now)
            Play(null, plan.Source.Times, plan.Source.Delay);
        else
            Stop();
    }

    /// <summary>Ends it without callbacks and leaves everything as it is.</summary>
    internal void Dispose()
    {
        play++;
        Playing = false;
        completed = null;
        hooks = null;
    }

    private void GoTo(float moment)
    {
        var current = play;
        while (true)
        {
            while (next < plan.Marks.Length && plan.Marks[next].At <= moment + 1e-5f)
            {
                Reach(plan.Marks[next++]);
                if (play != current)
                    return;
            }

            if (moment < Duration - 1e-5f)
                break;

            if (roundsLeft > 0 && --roundsLeft == 0)
            {
                Complete();
                return;
            }

            // The rest of this frame belongs to the next round; rounds without length take one frame each.
            moment = Duration > 0 ? Math.Min(moment - Duration, Duration) : 0;
            Rewind();
            if (Duration <= 0)
                return;
        }

        time = moment;
        for (var i = 0; i < isMoving.Length; i++)
        {
            if (isMoving[i])
                Show(i, time);
        }
    }

    private void Reach(in TransitionPlan.Mark mark)
    {
        var step = plan.Steps[mark.Step];
        switch (step.Kind)
        {
            case LayoutStepKind.Tween when mark.IsEnd:
                isMoving[mark.Step] = false;
                Write(mark.Step, EndOf(mark.Step));
                break;
            case LayoutStepKind.Tween:
                from[mark.Step] = StartOf(mark.Step);
                isMoving[mark.Step] = true;
                Write(mark.Step, from[mark.Step]);
                break;
            case LayoutStepKind.Set:
                Write(mark.Step, EndOf(mark.Step));
                break;
            case LayoutStepKind.Sound:
                UIDefaults.Play(step.Name, step.To.X);
                break;
            case LayoutStepKind.Shake:
                Shake.Begin(Target(step), step.To.X, step.Seconds);
                break;
            case LayoutStepKind.Play:
                (Target(step) as UIComponent)?.GetTransition(step.Name)?.Play(null, (int)step.To.X);
                break;
        }

        var label = mark.IsEnd ? step.EndLabel : step.Label;
        if (label != null && hooks != null && hooks.TryGetValue(label, out var hook))
            Guard.Run(hook, $"'{label}' of {this}");
    }

    private void GoBack(float by)
    {
        time = Math.Max(0, time - by);
        ShowBackwards();
        if (time <= 0)
            Complete();
    }

    private void ShowBackwards()
    {
        // Earlier steps are applied last: before its time a value is that with which the first step begins.
        for (var i = plan.Steps.Length - 1; i >= 0; i--)
        {
            var step = plan.Steps[i];
            if (step.Kind == LayoutStepKind.Tween && time < step.At + step.Seconds)
                Show(i, Math.Max(time, step.At));
        }
    }

    private void Complete()
    {
        Playing = false;
        var done = completed;
        completed = null;
        if (done != null)
            Guard.Run(done, "the end of", this);
    }

    private void Rewind()
    {
        if (from.Length != plan.Steps.Length)
        {
            from = new LayoutValue[plan.Steps.Length];
            isMoving = new bool[plan.Steps.Length];
        }

        Array.Clear(isMoving);
        time = 0;
        next = 0;
    }

    private void Show(int index, float moment)
    {
        var step = plan.Steps[index];
        var share = step.Seconds > 0 ? Math.Clamp((moment - step.At) / step.Seconds, 0, 1) : 1;
        Write(index, Eases.Between(from[index], EndOf(index), Eases.Of(step.Ease)(share)));
    }

    private void Write(int index, in LayoutValue value)
    {
        var step = plan.Steps[index];
        Target(step).SetForNow(step.Property, ItemBuilder.Localized(step.Property, value));
    }

    private UIObject Target(LayoutStep step) => step.Target == LayoutStep.Self ? owner : owner.PartAt(step.Target);

    private LayoutValue StartOf(int index)
    {
        var step = plan.Steps[index];
        return starts?[index] is { } given ? Relative(step, given) : step.From ?? Target(step).Get(step.Property);
    }

    private LayoutValue EndOf(int index)
    {
        var step = plan.Steps[index];
        return ends?[index] is { } given ? Relative(step, given) : step.To;
    }

    /// <summary>Converts a position in the parent to an offset, for steps that move relative to their target's position.</summary>
    private LayoutValue Relative(LayoutStep step, in LayoutValue value)
    {
        if (step.Property != LayoutProperty.Move)
            return value;

        var target = Target(step);
        var shift = target.Get(LayoutProperty.Move);
        return new LayoutValue(value.X - (target.X - shift.X), value.Y - (target.Y - shift.Y));
    }

    private void SetValue(string label, LayoutValue value)
    {
        var found = false;
        for (var i = 0; i < plan.Steps.Length; i++)
        {
            var step = plan.Steps[i];
            var isStart = step.Label == label && step.Kind == LayoutStepKind.Tween;
            var isEnd = step.EndLabel == label || (step.Label == label && !isStart);
            if (isStart)
                (starts ??= new LayoutValue?[plan.Steps.Length])[i] = value;
            if (isEnd)
                (ends ??= new LayoutValue?[plan.Steps.Length])[i] = value;
            found |= isStart || isEnd;
        }

        if (!found)
            WarnOfMissing(label);
    }

    private void WarnOfMissing(string label) =>
        Log.WarnOnce($"label {owner.Url} {Name} {label}", $"{this} has no '{label}'");
}
