namespace Game.Battle;

/// <summary>Kinds of units that are used again wait in a stack for their next time on the field.</summary>
public partial class Unit
{
    /// <summary>Counted as one that is out of its stack.</summary>
    public bool enterStack { get; private set; }

    public virtual bool supportStack => false;

    /// <summary>Where units wait that may take this one's place.</summary>
    public virtual UnitStackObject stackObject => unitMgr.unitStacks[group];

    private void popStack()
    {
        if (!supportStack || enterStack)
            return;

        enterStack = true;
        stackObject.count++;
    }

    private void pushStack(bool dispose)
    {
        if (!supportStack)
            return;

        var waits = stackObject.stack;
        if (!enterStack)
        {
            if (dispose)
                waits.Remove(this);
            return;
        }

        enterStack = false;
        stackObject.count--;
        if (!dispose)
            waits.Add(this);
    }
}
