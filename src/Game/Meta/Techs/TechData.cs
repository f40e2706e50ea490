namespace Game.Meta;

/// <summary>The level of a tech in the current run. Not saved: a saved run stores the picks and repeats them.</summary>
public sealed partial class TechData : GrowthData<TechConfig>
{
    public event Action<TechData>? resetEvent;

    public event Action<TechData>? upgradeEvent;

    public event Action<TechData>? updateUIEvent;

    public TechUpgradeData upgradeData { get; } = new();

    /// <summary>The techs that it grants; empty for most techs.</summary>
    public List<TechData> techList { get; } = [];

    // Where a roguelike run has drawn the tech from; set by that run.

    public string poolType { get; set; } = "";

    public string listType { get; set; } = "";

    public string levelType { get; set; } = "";

    public string name => config.localizedName;

    /// <summary>The icon of the book with the same id, or one of its own.</summary>
    public string IconUrl => BookDataHandler.Instance.configRoot.getConfig(id)?.objectConfig?.Url ?? $"ui://TrialUI/TechIcon{id}";

    public int level => upgradeData.level;

    public int maxLevel => upgradeData.maxLevel;

    public bool isMaxLevel => level >= maxLevel;

    public string levelProgress => LocalizedUtils.Format("等级{0}/{1}", level, maxLevel);

    public bool isTechList => techList.Count > 0;

    public TechData firstTechInList => techList[0];

    public TechData curTechInList => techList.AtOrLast(level - 1)!;

    public TechData nextTechInList => techList.AtOrLast(level)!;

    public TechData lastTechInList => techList[^1];

    /// <returns>False at the highest level.</returns>
    public bool upgradeLevel(int level)
    {
        if (isMaxLevel)
            return false;

        upgradeData.upgradeLevel(level);
        upgradeEvent?.Invoke(this);
        updateUIEvent?.Invoke(this);
        return true;
    }

    public void reset()
    {
        upgradeData.ResetLevel();
        resetEvent?.Invoke(this);
        updateUIEvent?.Invoke(this);
    }

    public void reloadTechList(TechDataRoot dataRoot)
    {
        techList.Clear();
        techList.AddRange(config.techList.Select(member => dataRoot.getData(member.id)!));
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        upgradeData.reloadData(saved.dictionaryValue("upgrade"), config.upgrade);
}

public sealed class TechDataRoot : SimpleDataRoot<TechConfig, TechData, TechConfigRoot>
{
    protected override void updateValue()
    {
        base.updateValue();
        dataList.ForEach(tech => tech.reloadTechList(this));
    }
}
