/*
 * Gives each kind of pooled element a number and the address of its resource. EducationNode passes
 * these numbers when it pops and pushes elements, so the number decides which pool an element
 * comes from and returns to. A new kind needs a constant of its own, an entry in Urls and, if its
 * number reaches Max, a higher Max.
 */
namespace Game.Screens;

/// <summary>The kinds of small elements in the main screen's pools.</summary>
public static class GObjectStack
{
    public const int EnemyHealthNodeId = 0;
    public const int WeaponCountNodeId = 1;
    public const int UnitTextNodeId = 2;
    public const int WarningEffectNodeId = 3;
    public const int ShieldCountNodeId = 4;
    public const int UnitNameNodeId = 5;
    /// <summary>
    /// No kind has the number 6, so a loop from 0 to Max must allow for a number without an
    /// address.
    /// </summary>
    public const int CountdownNodeId = 7;
    public const int WeaponEffectNodeId = 8;
    public const int UnitItemNodeId = 9;
    public const int HeroHealthNodeId = 10;
    public const int UnitSignNodeId = 11;
    public const int UnitDotNodeId = 12;
    public const int LightGlobNodeId = 13;
    public const int ItemNodeId = 14;
    public const int UnitSaNodeId = 15;
    public const int FoeRageCountNodeId = 16;
    public const int PvpUnitScoreTextNodeId = 17;
    public const int HDTrialUnitScoreTextNodeId = 18;
    /// <summary>
    /// One above the highest id, 18, so that an array of this length can be indexed with each id.
    /// </summary>
    public const int Max = 19;

    /// <summary>
    /// Reading a number without an entry, such as 6, through the indexer throws
    /// KeyNotFoundException.
    /// </summary>
    public static readonly Dictionary<int, string> Urls = new()
    {
        [EnemyHealthNodeId] = "ui://i5c3g3lsrc84tadjur",
        [WeaponCountNodeId] = "ui://i5c3g3lsrc84tadjw5",
        [UnitTextNodeId] = "ui://i5c3g3lsrc84tadjvw",
        [WarningEffectNodeId] = "ui://i5c3g3lsrc84tadjwl",
        [ShieldCountNodeId] = "ui://i5c3g3ls9z521y4tba7",
        [UnitNameNodeId] = "ui://i5c3g3lsuntatadkvq",
        [CountdownNodeId] = "ui://i5c3g3lsrc84tadjxe",
        [WeaponEffectNodeId] = "ui://i5c3g3lsqzrbtadkn6",
        [UnitItemNodeId] = "ui://i5c3g3lsh06ytadksl",
        [HeroHealthNodeId] = "ui://i5c3g3lsrc84tadjwf",
        [UnitSignNodeId] = "ui://i5c3g3lssh40tadkr1",
        [UnitDotNodeId] = "ui://i5c3g3lstx7ytadkv7",
        [LightGlobNodeId] = "ui://i5c3g3lsm08ktadkva",
        [ItemNodeId] = "ui://qplaitbvs3r54",
        [UnitSaNodeId] = "ui://i5c3g3lssig91y4tba9",
        [FoeRageCountNodeId] = "ui://i5c3g3lsrc84tadjx2",
        [PvpUnitScoreTextNodeId] = "ui://i5c3g3lskjbc1y4tbf6",
        [HDTrialUnitScoreTextNodeId] = "ui://i5c3g3lsk7521y4tbkq",
    };
}
