namespace Engine.Tweens;

/// <summary>
/// Steps that run one after another or at the same time, all on the sequence's own clock. An ease of the sequence applies to its whole
/// time line.
/// <code>
/// var hop = new TweenSequence { Target = node };
/// hop.Append(up);
/// hop.Append(down);
/// hop.Call(Land);
/// </code>
/// </summary>
public sealed class TweenSequence : Tween
{
    private readonly List<Step> steps = [];
    private float latestStart;
    private float now;
    private bool running;

    /// <summary>Adds a step after all others.</summary>
    public TweenSequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a step that starts together with the previous one.</summary>
    public TweenSequence Join(Tween tween) => Insert(latestStart, tween);

    /// <summary>Adds a step that starts that many seconds after the beginning.</summary>
    public TweenSequence Insert(float at, Tween tween)
    {
        tween.Sequence = this;
        return Add(new Step(at, tween, null));
    }

    public TweenSequence Wait(float seconds)
    {
        latestStart = Duration;
        Duration += Math.Max(0, seconds);
        return this;
    }

    /// <summary>Calls the action once all steps so far are over.</summary>
    public TweenSequence Call(Action action) => Add(new Step(Duration, null, action));

    private protected override void ReadStart() => running = true;

    private protected override float DefaultEase(float share) => share;

    private protected override void Apply(float share)
    {
        var to = share * Duration;
        if (to < now)
            GoBack(to);
        else
            GoOn(to);
    }

    private protected override void BeginAgain()
    {
        GoBack(0);
        foreach (var step in steps)
            step.Done = false;
    }

    private protected override void ApplyEnd(float share)
    {
        if (share == 0)
        {
            GoBack(0);
            return;
        }

        foreach (var step in steps)
        {
            if (step is { Done: false, Tween: { IsOver: false } tween })
                tween.JumpToEnd();
            step.Done = true;
        }
    }

    private TweenSequence Add(Step step)
    {
        if (running)
        {
            Log.WarnOnce("running sequence", "a sequence gets no more steps once it has started");
            return this;
        }

        var at = steps.Count;
        while (at > 0 && steps[at - 1].Start > step.Start)
            at--;
        steps.Insert(at, step);
        latestStart = step.Start;
        Duration = Math.Max(Duration, step.End);
        return this;
    }

    /// <summary>
    /// Advances to a time. A long frame may pass several steps: it stops at each start and end, so that all run in their order and a
    /// tween starts from the value that the one before it has set.
    /// </summary>
    private void GoOn(float to)
    {
        do
        {
            now = NextEdge(to);
            foreach (var step in steps)
            {
                if (step.Start > now || IsOver)
                    break;

                if (step.Done)
                    continue;

                if (step.Tween == null)
                {
                    step.Done = true;
                    Raise(step.Action);
                    continue;
                }

                step.Tween.MoveTo(now - step.Start);
                step.Done = step.Tween.IsOver;
            }
        }
        while (now < to && !IsOver);
    }

    private float NextEdge(float to)
    {
        var next = to;
        foreach (var step in steps)
        {
            if (step.Start > now && step.Start < next)
                next = step.Start;
            if (!step.Done && step.End > now && step.End < next)
                next = step.End;
        }

        return next;
    }

    private void GoBack(float to)
    {
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var step = steps[i];
            if (step.Tween == null || step.Start > now)
                continue;

            step.Tween.RewindTo(Math.Max(0, to - step.Start));
            step.Done = false;
        }

        now = to;
    }

    private sealed class Step(float start, Tween? tween, Action? action)
    {
        public readonly float Start = start;
        public readonly float End = start + (tween?.WholeDuration ?? 0);
        public readonly Tween? Tween = tween;
        public readonly Action? Action = action;
        public bool Done;
    }
}
