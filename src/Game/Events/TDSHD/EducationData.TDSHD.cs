namespace Game.State;

/// <summary>The event with the long trial, and the abilities that the player learns for it.</summary>
partial class EducationData
{
    public TDSHDDataRoot? tdsHDDataRoot => TDSHDDataHandler.Instance.dataRoot;

    /// <summary>
    /// Takes back all learned abilities and the battle gold, after a won chapter and when the event begins anew.
    /// </summary>
    public void ForgetLearnedAbilities()
    {
        foreach (var ability in abilityDataRoot.dataList.Where(static ability => ability.status >= AbilityStatus.Gain))
            resetAbility(ability);
        resetBattleGold();
    }

    private void startTDSHD() => BindToTrials(tdsHDDataRoot?.dataList ?? []);
}
