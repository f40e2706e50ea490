namespace Engine;

/// <summary>An operation that ends in a later frame. A routine waits for it by yielding it.</summary>
public class PendingOperation
{
    public bool IsDone { get; private set; }

    /// <summary>Calls the action once at the end, or at once if the operation has already ended.</summary>
    public void WhenDone(Action action)
    {
        if (IsDone)
            Guard.Run(action, "the end of an operation");
        else
            Done += action;
    }

    public void Finish()
    {
        if (IsDone)
            return;

        IsDone = true;
        var done = Done;
        Done = null;
        if (done != null)
            Guard.Run(done, "the end of an operation");
    }

    private event Action? Done;
}
