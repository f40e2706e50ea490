/*
 * Wraps the levels in upgradeData and raises an event after each accepted change, so that
 * listeners already read the new state. Upgrades and repairs go through unconditionally, while a
 * ruin can be refused and then raises nothing. toCacheData and Load must agree on their keys.
 */
namespace Game.Modes;

/// <summary>A part of a house, which the player upgrades and other players ruin.</summary>
public sealed class HousePartData : UnitSimpleData<HousePartConfig>
{
    public event Action<HousePartData>? upgradeEvent;
    public event Action<HousePartData>? ruinEvent;
    public event Action<HousePartData>? recoverEvent;

    public HousePartUpgradeData upgradeData { get; } = new();

    /// <summary>The player who ruined it: "nm" is his name, "aid" his portrait.</summary>
    public Dictionary<string, object?> ruinUserInfo { get; } = [];

    public string name => LocalizedUtils.StringForKey(config.name);
    public int level => upgradeData.level;
    public int maxLevel => upgradeData.maxLevel;
    public bool isMaxLevel => upgradeData.isMaxLevel;
    public int ruinLevel => upgradeData.ruinLevel;
    public bool needRecover => upgradeData.needRecover;

    public bool upgradeLevel(int level)
    {
        upgradeData.upgradeLevel(level);
        upgradeEvent?.Invoke(this);
        return true;
    }

    public bool addRuinLevel(int level)
    {
        // Refused at level 0, where nothing is left to ruin.
        if (!upgradeData.addRuinLevel(level))
            return false;

        ruinEvent?.Invoke(this);
        return true;
    }

    public bool recoverRuinLevel(int level)
    {
        upgradeData.recoverRuinLevel(level);
        // Runs before the event, so listeners no longer find the culprit. A ruin of 2 at level 3
        // leaves level 1 and ruinLevel 1; repairing 1 gives level 2 and ruinLevel 0, which clears
        // him.
        if (!needRecover)
            ruinUserInfo.Clear();
        recoverEvent?.Invoke(this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["upgrade"] = upgradeData.toCacheData();
        cacheData.setDict("rui", ruinUserInfo);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        upgradeData.reloadData(saved.dictionaryValue("upgrade"), config.upgrade);
        // Merges into the existing dictionary: keys missing from the saved data keep their values.
        foreach (var (key, value) in saved.dictionaryValue("rui") ?? [])
            ruinUserInfo[key] = value;
    }
}
