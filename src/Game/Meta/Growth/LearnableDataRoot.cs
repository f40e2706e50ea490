namespace Game.Meta;

/// <summary>All books or all abilities, and the order in which the player got them.</summary>
public abstract partial class LearnableDataRoot<A, B, C> : SimpleDataRoot<A, B, C>
    where A : NSConfigObject, new()
    where B : LearnableData<A>, new()
    where C : SimpleConfigRoot<A>
{
    /// <summary>The <see cref="LearnableData{C}.unlockOrder"/> of the next one.</summary>
    [Saved] public int maxUnlockOrder { get; private set; }

    /// <summary>Puts one that was just unlocked behind the others.</summary>
    protected void Enlist(B unlocked) => unlocked.unlockOrder = maxUnlockOrder++;
}
