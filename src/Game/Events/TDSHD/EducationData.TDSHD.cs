namespace Game.State;

/// <summary>The event of the long run, and the abilities that he learns for it.</summary>
partial class EducationData
{
    public TDSHDDataRoot? tdsHDDataRoot => TDSHDDataHandler.Instance.dataRoot;

    /// <summary>A chapter is won, or the event begins anew: he starts with empty hands and an empty purse.</summary>
    public void ForgetLearnedAbilities()
    {
        foreach (var ability in abilityDataRoot.dataList.Where(static ability => ability.status >= AbilityStatus.Gain))
            resetAbility(ability);
        resetBattleGold();
    }

    private void startTDSHD() => BindToTrials(tdsHDDataRoot?.dataList ?? []);
}
