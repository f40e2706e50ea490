namespace Game.Battle;

/// <summary>What an attack's routine waits for: seconds, a condition, or another routine. A number converts to seconds.</summary>
public readonly record struct AttackStep(
    float Seconds, Action<float>? EachFrame = null, Func<bool>? IsDone = null, IEnumerable<AttackStep>? Steps = null)
{
    public static implicit operator AttackStep(float seconds) => new(seconds);

    /// <summary>Does something in each frame for a number of seconds.</summary>
    public static AttackStep During(float seconds, Action<float> eachFrame) => new(seconds, eachFrame);

    /// <param name="atMost">Seconds after which the routine goes on anyway, so that no attack hangs.</param>
    public static AttackStep Until(Func<bool> isDone, float atMost, Action<float>? eachFrame = null) => new(atMost, eachFrame, isDone);

    public static AttackStep Of(IEnumerable<AttackStep> steps) => new(0, Steps: steps);

    /// <summary>Does something several times, with a pause after each.</summary>
    /// <param name="act">Gets the index of the turn.</param>
    public static AttackStep Series(int count, float interval, Action<int> act) => Of(Turns(count, interval, act));

    private static IEnumerable<AttackStep> Turns(int count, float interval, Action<int> act)
    {
        for (var turn = 0; turn < count; turn++)
        {
            act(turn);
            yield return interval;
        }
    }
}

/// <summary>
/// What an attack does over time, written from top to bottom. It runs on the state's frames, so it stands still with the foe. A step that
/// takes no time is passed in the same frame.
/// </summary>
public sealed class AttackRoutine
{
    private readonly Stack<IEnumerator<AttackStep>> running = [];
    private AttackStep step;
    private readonly PhaseClock timer = new();

    public bool IsRunning => running.Count > 0;

    public void Start(AttackStep first)
    {
        running.Clear();
        running.Push(((IEnumerable<AttackStep>)[first]).GetEnumerator());
        Advance();
    }

    public void Stop() => running.Clear();

    public void Update(float dt)
    {
        if (!IsRunning)
            return;

        step.EachFrame?.Invoke(dt);
        if (timer.Passed(dt) || step.IsDone?.Invoke() == true)
            Advance();
    }

    private void Advance()
    {
        while (running.TryPeek(out var steps))
        {
            var goesOn = steps.MoveNext();
            if (!IsRunning) // that step has stopped it
                return;

            if (!goesOn)
            {
                running.Pop();
            }
            else if (steps.Current.Steps is { } inner)
            {
                running.Push(inner.GetEnumerator());
            }
            else if (steps.Current.Seconds > 0 && steps.Current.IsDone?.Invoke() != true)
            {
                step = steps.Current;
                timer.Start(step.Seconds);
                return;
            }
        }
    }
}
