namespace Game.Meta;

/// <summary>The talent of a sect. It unlocks when the player reaches a stage, and stays unlocked.</summary>
public sealed class SectTalentData : SimpleStatusData<SectTalentConfig, SectTalentStatus>
{
    public event Action<SectTalentData>? unlockAction;

    /// <param name="stage">Counted from 0.</param>
    public void unlock(int stage)
    {
        if (stage + 1 >= config.unlockStage)
            Move(SectTalentStatus.Lock, SectTalentStatus.Unlock, unlockAction);
    }
}

public enum SectTalentStatus
{
    Lock = 0,
    Unlock = 1,
}
