namespace Game.State;

/// <summary>What the hero takes on in runs with choices: chapters open it, focus raises it.</summary>
partial class EducationData
{
    public event Action<AbilityData>? unlockAbilityAction;
    public event Action<AbilityData>? gainAbilityAction;
    public event Action<AbilityData>? ungainAbilityAction;
    public event Action<AbilityData>? upgradeAbilityAction;
    public event Action<AbilityData>? resetAbilityAction;

    public AbilityDataRoot abilityDataRoot => AbilityDataHandler.Instance.dataRoot;

    public AbilityConfigRoot abilityConfigRoot => AbilityDataHandler.Instance.configRoot;

    /// <summary>From now on chapters open abilities. The hub does not begin with it by itself.</summary>
    public void startAbility()
    {
        chapterObj!.dataRoot.unlockChapterAction += unlockChapterAction;
        unlockChapterAction(0);
    }

    public void stopAbility() => chapterObj?.dataRoot.unlockChapterAction -= unlockChapterAction;

    public void unlockAbility(AbilityData abilityData)
    {
        if (!abilityDataRoot.unlockAbility(abilityData))
            return;

        unlockAbilityAction?.Invoke(abilityData);
        saveAbility();
    }

    /// <summary>Those of all chapters before this one.</summary>
    public void unlockAbilityByChapter(ISimpleChapterData chapterData)
    {
        foreach (var ability in abilityDataRoot.dataList)
        {
            if (ability.config.unlockChapter < chapterData.id)
                unlockAbility(ability);
        }
    }

    /// <summary>Those that passing it opens.</summary>
    public List<AbilityData> getAbilityDataByChapter(ISimpleChapterData passChapter) =>
        abilityDataRoot.dataList.FindAll(ability => ability.config.unlockChapter == passChapter.id);

    public void selectAbility(AbilityData abilityData)
    {
        abilityData.select();
        saveAbility();
    }

    public void gainAbility(AbilityData abilityData)
    {
        if (SaveAbilityIf(abilityData.gain()))
            gainAbilityAction?.Invoke(abilityData);
    }

    public void ungainAbility(AbilityData abilityData)
    {
        if (SaveAbilityIf(abilityData.ungain()))
            ungainAbilityAction?.Invoke(abilityData);
    }

    public void upgradeAbility(AbilityData abilityData, int level = 1)
    {
        if (SaveAbilityIf(abilityData.upgradeLevel(level)))
            upgradeAbilityAction?.Invoke(abilityData);
    }

    public void resetAbility(AbilityData abilityData)
    {
        abilityData.reset();
        resetAbilityAction?.Invoke(abilityData);
        saveAbility();
    }

    public void viewAbility(AbilityData abilityData) => SaveAbilityIf(abilityData.view());

    public void setAbilityNewAnimePlayed(AbilityData abilityData) => SaveAbilityIf(abilityData.playNewAnime());

    /// <summary>True the first time only.</summary>
    public bool triggerAbilityDialog(AbilityData abilityData) => SaveAbilityIf(abilityData.triggerDialog());

    /// <summary>The focus that went into the levels of all that he has learned.</summary>
    public SimpleRewardListConfig getAbilityResetReward()
    {
        var focus = abilityDataRoot.dataList.Sum(static ability => ability.status >= AbilityStatus.Gain ? ability.getCostToLevel() : 0);
        return focus > 0 ? [new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Focus, focus)] : [];
    }

    public void saveAbility() => addCacheData("ability");

    private void unlockChapterAction(int maxChapter)
    {
        if (chapterObj?.currentChapterData is { } current)
            unlockAbilityByChapter(current);
    }

    private bool SaveAbilityIf(bool changed)
    {
        if (changed)
            saveAbility();
        return changed;
    }
}
