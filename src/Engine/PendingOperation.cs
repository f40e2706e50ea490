namespace Engine;

/// <summary>Something that ends in a later frame. Routines wait for it by yielding it.</summary>
public class PendingOperation
{
    public bool IsDone { get; private set; }

    /// <summary>Called once, at the end; at once for an operation that has ended.</summary>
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
