namespace Engine;

/// <summary>An operation with a result, which is null if it failed.</summary>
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

    /// <summary>Calls the action once with the result, or at once if it is already there.</summary>
    public void WhenDone(Action<T?> action) => WhenDone(() => action(Result));
}
