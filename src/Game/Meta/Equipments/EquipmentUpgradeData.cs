/*
 * Tracks a piece's progress in two separate value tables, one for levels and one for stars, and
 * adds up what both give to a property. Reads and upgrades go straight to the table concerned, so
 * raising one leaves the other's level as it was.
 */
namespace Game.Meta;

/// <summary>Level and stars of one of the player's pieces.</summary>
public sealed class EquipmentUpgradeData : UnitData<EquipmentUpgradeConfig>
{
    /// <summary>
    /// Taken from the empty table so that data and configuration share the same keys, Effect and
    /// Quality.
    /// </summary>
    private static readonly UnitValueType[] Types = EquipmentUpgradeConfig.None.types;

    public override UnitValueType[] types => Types;

    public int level => levelData.level;

    public int maxLevel => levelData.maxLevel;

    public bool isMaxLevel => levelData.isMaxLevel;

    /// <summary>The price of the next level.</summary>
    public double cost => levelData.cost;

    public UnitValueData qualityData => values[UnitValueType.Quality];

    /// <summary>The quality as an id of <see cref="EquipmentQuality"/>: 0 is one star.</summary>
    public int quality => qualityData.level;

    public int maxQuality => EquipmentQuality.Max;

    public bool isMaxQuality => quality >= EquipmentQuality.Max;

    private UnitValueData levelData => values[UnitValueType.Effect];

    public double propertyByLv(string key) => levelData.getEffect(key);

    public double nextPropertyByLv(string key) => levelData.getNextEffect(key);

    public double propertyByQu(string key) => qualityData.getEffect(key);

    public double nextPropertyByQu(string key) => qualityData.getNextEffect(key);

    public double property(string key) => propertyByLv(key) + propertyByQu(key);

    /// <summary>
    /// Previews one step on the chosen tables and keeps the present value of the other. If the next
    /// level gives 12 and the present stars 30, the defaults return 42.
    /// </summary>
    public double nextProperty(string key, bool byLv = true, bool byQu = false) =>
        (byLv ? nextPropertyByLv(key) : propertyByLv(key)) + (byQu ? nextPropertyByQu(key) : propertyByQu(key));

    /// <summary>
    /// With replace, lv is the level to set instead of the number of levels to add.
    /// </summary>
    public void upgradeLevel(int lv = 1, bool replace = false) => levelData.upgradeLevel(lv, replace);

    public void upgradeQuality(int lv = 1, bool replace = false) => qualityData.upgradeLevel(lv, replace);
}
