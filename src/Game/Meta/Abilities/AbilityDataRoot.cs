namespace Game.Meta;

/// <summary>The player's abilities.</summary>
public sealed class AbilityDataRoot : LearnableDataRoot<AbilityConfig, AbilityData, AbilityConfigRoot>
{
    /// <returns>False if it was already unlocked.</returns>
    public bool unlockAbility(AbilityData abilityData)
    {
        if (!abilityData.unlock())
            return false;

        Enlist(abilityData);
        return true;
    }
}
