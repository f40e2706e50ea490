using System.Collections;

namespace Engine.Scenes;

/// <summary>Yielded by a routine to wait for seconds of game time, or of real time.</summary>
public sealed record Wait(float Seconds, bool RealTime = false)
{
    public static Wait Real(float seconds) => new(seconds, RealTime: true);
}

/// <summary>A running routine. Another one can wait for its end by yielding it.</summary>
public sealed class Routine : PendingOperation
{
    private readonly Stack<IEnumerator> steps = new();
    private PendingOperation? awaited;
    private double wait;
    private bool realTime;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    internal Component Owner { get; }

    public void Stop()
    {
        if (IsDone)
            return;

        Finish();
        while (steps.TryPop(out var step))
        {
            if (step is IDisposable open) // runs the routine's own clean-up, its `finally`
                Guard.Run(open.Dispose, $"stopping a routine of '{Owner.Owner.Name}'");
        }
    }

    /// <summary>Continues to the next wait.</summary>
    internal void Resume()
    {
        if (IsDone || awaited is { IsDone: false })
            return;

        if (wait > 0)
        {
            wait -= realTime ? Time.UnscaledDelta : Time.Delta;
            if (wait > 1e-6)
                return;
        }

        awaited = null;
        wait = 0;
        Advance();
    }

    internal void Advance()
    {
        try
        {
            while (steps.TryPeek(out var current))
            {
                var goesOn = current.MoveNext();
                if (IsDone)
                    return; // it stopped itself

                if (!goesOn)
                {
                    steps.Pop();
                    continue;
                }

                switch (current.Current)
                {
                    case IEnumerator inner:
                        steps.Push(inner);
                        continue;
                    case PendingOperation { IsDone: true }:
                        continue;
                    case PendingOperation operation:
                        awaited = operation;
                        break;
                    case Wait seconds:
                        wait = seconds.Seconds;
                        realTime = seconds.RealTime;
                        break;
                }

                return;
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"a routine of '{Owner.Owner.Name}'");
            Stop();
        }

        Finish();
    }
}

/// <summary>
/// Functions that run over several frames. They yield null for the next frame, a <see cref="Wait"/>, a <see cref="PendingOperation"/>
/// or another routine, and end with their component or when its object becomes inactive.
/// </summary>
internal static class Routines
{
    private static readonly List<Routine> Running = [];

    public static Routine Start(Component owner, IEnumerator steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.Destroyed || !owner.Owner.ActiveInTree)
        {
            Log.WarnOnce($"routine {owner.Owner.Name}", $"'{owner.Owner.Name}' is switched off and can't start a routine");
            routine.Stop();
            return routine;
        }

        routine.Advance();
        if (!routine.IsDone)
            Running.Add(routine);
        return routine;
    }

    public static void Resume()
    {
        var count = Running.Count; // those started meanwhile wait for the next frame
        for (var i = 0; i < count; i++)
        {
            var routine = Running[i];
            if (routine.Owner.Destroyed || !routine.Owner.Owner.ActiveInTree)
                routine.Stop();
            else
                routine.Resume();
        }

        Running.RemoveAll(static routine => routine.IsDone);
    }

    public static void StopAll(Component owner)
    {
        for (var i = 0; i < Running.Count; i++)
        {
            if (Running[i].Owner == owner)
                Running[i].Stop();
        }
    }

    public static void Reset() => Running.Clear();
}
