/*
 * Gives equipment tests a small set of tables as JSON strings, plus helpers to load them and to
 * send a player's data through a save. Load puts the tables into the data handlers and has to run
 * before anything reads Owned or calls Find. Find then creates pieces from those tables. For a
 * restart, Saved turns data into a parsed dictionary and Reload feeds it back into the same root.
 * The handlers are shared instances, so a change made through one helper is seen by the others.
 */
using Game.Tests.Battle;

namespace Game.Tests.Meta;

/// <summary>A little equipment, with something of everything.</summary>
public static class Armoury
{
    /// <summary>
    /// Keys of "config" in the Pieces table; a constant and its key have to stay equal. Being
    /// const, they can also stand in InlineData.
    /// </summary>
    public const int Sword = 1, Blade = 2, Hat = 3, Coat = 4, Boots = 5, FineHat = 6, Ring = 7;

    /// <summary>
    /// The config keys 2 and 3 match the "wt" of the sword and the blade in Pieces. Skill 21 hits
    /// at 0.5 and 1, and with upgradeId 1 each level adds 0.25 of that: at level 3 the first hit is
    /// 0.5 × 1.5 = 0.75.
    /// </summary>
    private const string Weapons = """
        {"config":{
          "2":{"skill":[21,22],"maxLevel":100,"attackRate":1,"skillUpgrade":{"effect":{"hitflyDamageRate":{"base":1,"extra":1.5},"dotRate":{"base":1,"extra":2}}}},
          "3":{"skill":[21],"attackRate":1}},
         "exp":[{"level":1,"count":100}],
         "skill":{
          "21":{"className":"WeaponSkill","desc":"[attackRate*triggerCount] [level]","unlockLevel":1,"triggerCount":2,"attackRate":[0.5,1],"upgradeId":1},
          "22":{"className":"WeaponSkill","unlockLevel":2,"attackRate":[2],"upgradeId":1}},
         "skillUpgrade":{"1":{"effect":{"maxLevel":5,"attackRate":{"base":0,"extra":0.25}}}}}
        """;

    /// <summary>
    /// Entries refer to one another by number: the sword's ability 9 has upgradeId 1, a key of
    /// abilityUpgrade, and the hat's cap 8 has "up" 1, a key of capUp. Tests compute their expected
    /// values from these numbers, so a change here shifts results elsewhere.
    /// </summary>
    private const string Pieces = """
        {"config":{
          "1":{"weaponType":"sword","wt":2,"quality":1,"hitflyRate":2,"upgrade":1,"ability":[9],"dotId":1},
          "2":{"weaponType":"blade","wt":3,"upgrade":1,"dotId":1},
          "3":{"type":1,"wt":2,"quality":2,"upgrade":2,"cap":[8]},
          "4":{"type":2,"wt":2,"upgrade":2},
          "5":{"type":3,"wt":2,"upgrade":2},
          "6":{"type":1,"wt":2,"quality":3,"upgrade":2},
          "7":{"type":6,"wt":2}},
         "upgrade":{
          "1":{"effect":{},"quality":{"level":0,"maxLevel":5,"attack":{"base":100}}},
          "2":{"effect":{},"quality":{"level":0,"maxLevel":5,"health":{"base":1000}}}},
         "ability":{"9":{"mul":1.5,"upgradeId":1}},
         "abilityUpgrade":{"1":{"effect":{"maxLevel":5,"mul":{"base":0,"extra":0.2}}}},
         "cap":{"8":{"className":"Lasting","minRate":0.1,"maxRate":0.2,"rate1":2,"rate2":1,"up":1}},
         "capUpgrade":{"2":{"effect":{"rate":{"base":1,"extra":2}}}},
         "capUp":{"1":{"effect":{"maxLevel":5,"rate":{"base":0,"extra":0.01}}}},
         "dot":{"1":{"damageRate":0.25,"interval":1,"count":3,"upgradeId":1}},
         "dotUpgrade":{"1":{"effect":{"maxLevel":5,"damageRate":{"base":0,"extra":0.5}}}},
         "merge":{"1":{"resultId":6,"material":[{"quality":2,"level":10,"equipType":[1]}]}},
         "smithUpgrade":{"2":{"upgrade":{"gold":10}}},
         "smithSkill":{"20":{"className":"Lasting","level":[10,10],"rate":[0.01,0.02],"q3Rate":0.1}},
         "smithUpgradeMaterial":{"2":{"upgrade":{"1":{"level":1,"mat":[{"q":3,"cnt":2}]},"2":{"level":2,"mat":[{"q":3,"cnt":1}]}}}},
         "smithAbility":{
          "1":{"equipment":20,"forgeLevel":1,"className":"EquipmentSmithAbilityByAttack","limitRate":1000},
          "2":{"equipment":1,"forgeLevel":10,"className":"Lasting","type":"atkr","order":1,"limitRate":1},
          "3":{"equipment":1,"forgeLevel":10,"name":"deprecate","limitRate":1}}}
        """;

    /// <summary>
    /// The set is sword, hat, coat and boots; three of the four are enough for its first level.
    /// </summary>
    private const string Sets = """
        {"config":{"1":{"name":"S","wt":2,"equipment":[1,3,4,5]}},
         "skill":{"1":{"className":"Lasting","attackRate":0.1}},
         "skillUpgrade":{"1":{"effect":{"maxLevel":3,"attackRate":{"base":0,"extra":0.05}}}}}
        """;

    public const string Heroes = """
        {"config":{"1":{"basic":{"health":1000,"attack":100},"suit":{"1":{},"2":{}},"vanitySuit":{"2":{},"3":{},"5":{}}}}}
        """;

    public static EquipmentDataRoot Owned => EquipmentDataHandler.Instance.dataRoot;

    public static void Load()
    {
        Fighter.Have(
            (BattleProperty.Attack, 0), (BattleProperty.EquipmentAttack, 0), (BattleProperty.WeaponExpAttack, 0),
            (BattleProperty.VanityAttack, 0),
            (BattleProperty.Health, 0), (BattleProperty.EquipmentHealth, 0),
            (BattleProperty.IndependentAttackRate, 1), (BattleProperty.IndependentHealthRate, 1));
        EmptyTables.Load(WeaponDataHandler.Instance, Weapons);
        EmptyTables.Load(EquipmentDataHandler.Instance, Pieces);
        EmptyTables.Load(EquipmentSuitDataHandler.Instance, Sets);
        EmptyTables.Load(HeroDataHandler.Instance, Heroes);
    }

    /// <summary>
    /// Adds a new piece at each call and returns it, so two calls with the same id give two pieces.
    /// The id has to exist in the loaded table.
    /// </summary>
    public static EquipmentInstance Find(int id) => Owned.getData(id)!.addInstanceData();

    /// <summary>The player's data as the next start of the game would read it.</summary>
    public static Dictionary<string, object?> Saved(IUnitSimpleData data) => Parse(JsonParse.SerializeObject(data.toCacheData()));

    public static Dictionary<string, object?> Parse(string json) => JsonParse.DeserializeObject<Dictionary<string, object?>>(json)!;

    /// <summary>
    /// Initializes the root before it reads the save, with the config unchanged. Pieces are built
    /// anew, so references taken before the call are stale and have to be fetched again by id.
    /// </summary>
    public static void Reload<C>(UnitSimpleData<C> root, Dictionary<string, object?> saved)
    {
        root.initialize();
        root.reloadData(saved, root.config);
    }
}
