namespace Game.State;

/// <summary>The event with the long trial, and the abilities that the player learns for it.</summary>
partial class EducationData
{
    public TDSHDDataRoot? tdsHDDataRoot => TDSHDDataHandler.Instance.dataRoot;

    /// <summary>The manuals of the chapter that is on, each with the one that must be learned first; null for most.</summary>
    public IEnumerable<(AbilityData Manual, AbilityData? Root)> ManualsOf(TDSHDData data)
    {
        if (data.trialDataRoot?.curTrialData?.config.abilitySelect is not { } offered)
            yield break;

        foreach (var sect in offered.abilityList.Append(offered.commonList))
        {
            var abilities = sect.list.ConvertAll(id => abilityDataRoot.getData(id)!);
            var root = abilities.Find(static one => one.config.category == AbilityCategory.BaseAbility);
            foreach (var ability in abilities)
                yield return (ability, ability.config.category == AbilityCategory.ExtraAbility ? root : null);
        }
    }

    /// <summary>The manuals that he can learn or raise with the battle gold that he has.</summary>
    public IEnumerable<AbilityData> AffordableManualsOf(TDSHDData data) => ManualsOf(data)
        .Where(one => one.Root is not { status: < AbilityStatus.Gain } && one.Manual.status != AbilityStatus.MaxLevel
            && one.Manual.cost <= resourceShowCount(Resource.BattleGold))
        .Select(static one => one.Manual);

    /// <summary>Learns the manual, or its next level, for battle gold.</summary>
    public void StudyManual(AbilityData manual)
    {
        costResource(Resource.BattleGold, manual.cost);
        if (manual.status == AbilityStatus.Unlock)
            gainAbility(manual);
        else
            upgradeAbility(manual);
    }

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
