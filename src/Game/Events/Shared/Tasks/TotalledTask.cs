namespace Game.Events;

/// <summary>A task that no timer starts over. Its save also holds a total for the whole run.</summary>
public abstract partial class TotalledTask : ChainedTask
{
    [Saved("tc")] public double totalCount { get; protected set; }

    protected override bool HasResetTimer => false;

    public override void reset(int index = 0, bool cleanup = true, bool cleanLastLoginTime = false)
    {
        if (cleanup)
            totalCount = 0;
        base.reset(index, cleanup, cleanLastLoginTime);
    }
}
