namespace Game.Meta;

/// <summary>All abilities, and the order in which they were unlocked.</summary>
public sealed class AbilityDataRoot : SimpleDataRoot<AbilityConfig, AbilityData, AbilityConfigRoot>
{
    /// <summary>The <see cref="AbilityData.unlockOrder"/> of the next one.</summary>
    public int maxUnlockOrder { get; private set; }

    /// <returns>False if it was already unlocked.</returns>
    public bool unlockAbility(AbilityData abilityData)
    {
        if (!abilityData.unlock())
            return false;

        abilityData.unlockOrder = maxUnlockOrder++;
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["maxUnlockOrder"] = maxUnlockOrder;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        maxUnlockOrder = parameters.intValue("maxUnlockOrder");
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        maxUnlockOrder = 0;
    }
}
