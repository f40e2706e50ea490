namespace Game.Meta;

/// <summary>The talent of a sect. It unlocks when the player reaches a stage, and stays unlocked.</summary>
public sealed class SectTalentData : UnitSimpleData<SectTalentConfig>
{
    public event Action<SectTalentData>? unlockAction;

    /// <summary>One of <see cref="SectTalentStatus"/>.</summary>
    public int status { get; private set; }

    /// <param name="stage">Counted from 0.</param>
    public void unlock(int stage)
    {
        if (status != SectTalentStatus.Lock || stage + 1 < config.unlockStage)
            return;

        status = SectTalentStatus.Unlock;
        unlockAction?.Invoke(this);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("status");
    }
}

public static class SectTalentStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
}
