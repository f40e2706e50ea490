namespace Game.Meta;

/// <summary>A book or an ability, which the player unlocks and then learns, with what he has yet to see of it.</summary>
public abstract class LearnableData<C> : GrowthData<C>
{
    /// <summary>Whether it is unlocked and the player has yet to look at it.</summary>
    public bool isNew { get; protected set; }

    /// <summary>How many were unlocked before it; -1 if it never was, or has been from the start.</summary>
    public int unlockOrder { get; internal set; } = -1;

    /// <summary>Whether the unlock animation still has to be played.</summary>
    public bool needAni { get; set; }

    public bool hadTriggerDialog { get; protected set; }

    /// <returns>Whether it was new until now.</returns>
    public bool view()
    {
        if (!isNew)
            return false;

        isNew = false;
        TellView();
        return true;
    }

    /// <returns>Whether the unlock animation was still to be played.</returns>
    public bool playNewAnime()
    {
        var needed = needAni;
        needAni = false;
        return needed;
    }

    /// <returns>True only for the first call.</returns>
    public bool triggerDialog()
    {
        var first = !hadTriggerDialog;
        hadTriggerDialog = true;
        return first;
    }

    protected abstract void TellView();
}
