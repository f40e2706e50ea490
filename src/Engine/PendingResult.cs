namespace Engine;

/// <summary>Something that a later frame brings; none when it failed.</summary>
public sealed class PendingResult<T> : PendingOperation
{
    public T? Result { get; private set; }

    public void Finish(T? result)
    {
        if (IsDone)
            return;

        Result = result;
        Finish();
    }

    /// <summary>Called once with the result; at once when it is here already.</summary>
    public void WhenDone(Action<T?> action) => WhenDone(() => action(Result));
}
