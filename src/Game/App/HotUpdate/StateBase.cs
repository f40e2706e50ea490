/*
 * Runs one update step as a routine and turns an exception in it into a reported failure. OnEnter
 * wraps the iterator from Run in Guarded, which moves it on through Advance; there an exception is
 * logged, mapped to a HotfixTrouble and handed to the manager. Work given to Beside runs off the
 * main thread, so its exception is kept in thrownBeside and thrown again at the next Advance.
 */
using System.Collections;
using System.Runtime.ExceptionServices;

namespace Game.App;

/// <summary>A step of an update, written as a routine. An exception ends the run as a failure.</summary>
public abstract class StateBase
{
    private Routine? running;
    private ExceptionDispatchInfo? thrownBeside;

    protected static HotfixManager Manager => HotfixManager.Instance;

    public virtual void OnEnter(object?[]? args)
    {
        thrownBeside = null;
        running = CoroutineUtils.Instance.StartRoutine(Guarded(Run(args ?? [])));
    }

    public virtual void OnExit() => running?.Stop();

    public virtual void Tick() { }

    public override string ToString() => GetType().Name;

    protected abstract IEnumerator Run(object?[] args);

    /// <summary>Runs work on files in the background, since it would delay a frame. Yield the result.</summary>
    protected PendingOperation Beside(Action work) => MainThread.InBackground(() =>
    {
        try
        {
            work();
        }
        catch (Exception trouble)
        {
            thrownBeside = ExceptionDispatchInfo.Capture(trouble);
        }
    });

    /// <exception cref="HttpRequestException">The request has failed.</exception>
    protected static byte[] DataOf(WebDataRequest request) =>
        request.GetData() ?? throw new HttpRequestException($"{request.URL}: {request.Error}");

    /// <summary>
    /// C# allows no yield inside a try block that has a catch, so Advance does the catching and
    /// this loop only yields.
    /// </summary>
    private IEnumerator Guarded(IEnumerator steps)
    {
        using var end = steps as IDisposable;
        while (Advance(steps))
            yield return steps.Current;
    }

    private bool Advance(IEnumerator steps)
    {
        try
        {
            // Comes before MoveNext, so a routine that yielded the failed work doesn't go on to
            // the lines after it.
            thrownBeside?.Throw();
            return steps.MoveNext();
        }
        catch (Exception trouble)
        {
            Log.Error($"{this}: {trouble.Message}");
            Manager.Fail(trouble switch
            {
                HttpRequestException => HotfixTrouble.Network,
                IOException or UnauthorizedAccessException => HotfixTrouble.Disk,
                _ => HotfixTrouble.Damaged,
            });
            return false;
        }
    }
}
