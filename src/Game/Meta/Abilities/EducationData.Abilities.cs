namespace Game.State;

/// <summary>Abilities for runs: chapters unlock them, and the player upgrades them with focus.</summary>
partial class EducationData
{
    public event Action<AbilityData>? unlockAbilityAction;
    public event Action<AbilityData>? gainAbilityAction;
    public event Action<AbilityData>? ungainAbilityAction;
    public event Action<AbilityData>? upgradeAbilityAction;
    public event Action<AbilityData>? resetAbilityAction;

    public AbilityDataRoot abilityDataRoot => AbilityDataHandler.Instance.dataRoot;

    public AbilityConfigRoot abilityConfigRoot => AbilityDataHandler.Instance.configRoot;

    public void unlockAbility(AbilityData abilityData)
    {
        if (SaveIf(abilityDataRoot.unlockAbility(abilityData), saveAbility))
            unlockAbilityAction?.Invoke(abilityData);
    }

    /// <summary>Unlocks the abilities of all chapters before this one.</summary>
    public void unlockAbilityByChapter(ISimpleChapterData chapterData)
    {
        foreach (var ability in abilityDataRoot.dataList)
        {
            if (ability.config.unlockChapter < chapterData.id)
                unlockAbility(ability);
        }
    }

    /// <summary>The abilities that passing this chapter unlocks.</summary>
    public List<AbilityData> getAbilityDataByChapter(ISimpleChapterData passChapter) =>
        abilityDataRoot.dataList.FindAll(ability => ability.config.unlockChapter == passChapter.id);

    public void selectAbility(AbilityData abilityData)
    {
        abilityData.select();
        saveAbility();
    }

    public void gainAbility(AbilityData abilityData)
    {
        if (SaveIf(abilityData.gain(), saveAbility))
            gainAbilityAction?.Invoke(abilityData);
    }

    public void ungainAbility(AbilityData abilityData)
    {
        if (SaveIf(abilityData.ungain(), saveAbility))
            ungainAbilityAction?.Invoke(abilityData);
    }

    public void upgradeAbility(AbilityData abilityData, int level = 1)
    {
        if (SaveIf(abilityData.upgradeLevel(level), saveAbility))
            upgradeAbilityAction?.Invoke(abilityData);
    }

    public void resetAbility(AbilityData abilityData)
    {
        abilityData.reset();
        resetAbilityAction?.Invoke(abilityData);
        saveAbility();
    }

    /// <returns>Whether the hero should say the ability's line now: only the first time.</returns>
    public bool triggerAbilityDialog(AbilityData abilityData) => SaveIf(abilityData.triggerDialog(), saveAbility);

    /// <summary>The refund of a reset: the focus that the levels of all learned abilities have cost.</summary>
    public SimpleRewardListConfig getAbilityResetReward() => Refund((Resource.Focus,
        abilityDataRoot.dataList.Sum(static ability => ability.status >= AbilityStatus.Gain ? ability.getCostToLevel() : 0)));

    public void saveAbility() => addCacheData("ability");
}
