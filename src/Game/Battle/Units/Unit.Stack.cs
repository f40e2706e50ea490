namespace Game.Battle;

/// <summary>
/// Units of a class with <see cref="supportStack"/> would wait in a stack until they are needed again. No class has it: a unit is made when
/// it comes, and gone when it leaves.
/// </summary>
public partial class Unit
{
    /// <summary>Whether the unit is counted as one that has left its stack.</summary>
    public bool enterStack { get; private set; }

    public virtual bool supportStack => false;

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
