/*
 * Checks how the contributions to a battle property are combined and how they are put into words.
 * The constructor loads a small configuration into the shared handler, with one property for each
 * rule of calculation and one without a rule. One test replaces it with the game's own
 * configuration and compares that with the constants of BattleProperty.
 */
using Game.Tests.Core;

namespace Game.Tests.Battle;

public sealed class BattlePropertyTests : GameTest
{
    public BattlePropertyTests()
    {
        BattlePropertyDataHandler.Instance.configRoot.initialize(JsonParse.DeserializeObject(
            """
            {"config":{
                "1":{"key":"attack","name":"攻击力","calculate":5,"baseValue":10},
                "2":{"key":"independentAttackRate","name":"最终攻击","calculate":6,"baseValue":1,"descType":1},
                "3":{"key":"minDodge","calculate":9,"baseValue":-1},
                "4":{"key":"DamageReduce","calculate":13},
                "5":{"key":"critChance","name":"暴击率","calculate":5,"descType":1},
                "6":{"key":"dodge"}
            }}
            """));
    }

    /// <summary>A skill's share, the share of the player's growth, and the value with both and with the first only.</summary>
    [Theory]
    [InlineData("attack", 0, 5, 15, 10)]
    [InlineData("independentAttackRate", 0.2, 0.5, 1.8, 1.2)]
    [InlineData("minDodge", -0.5, -0.3, 0, 0)]
    [InlineData("minDodge", 0.2, 0.3, 0.3, 0.2)]
    [InlineData("DamageReduce", 0.1, 0.2, 0.28, 0.1)]
    [InlineData("dodge", 0.5, 0.5, 0, 0)] // without a rule
    public void Some_modes_leave_out_what_the_player_earned_over_time(
        string key, double skill, double growth, double together, double withoutGrowth)
    {
        // The base value and both shares are joined by the property's rule. attack adds, 10 + 0 +
        // 5 = 15; independentAttackRate multiplies, 1.2 * 1.5 = 1.8; minDodge takes the largest
        // but not less than 0; DamageReduce multiplies what is left over, 1 - 0.9 * 0.8 = 0.28.
        var property = new BattlePropertyObject(key);
        property.set("skill", skill);
        property.set("book", growth, source: BattlePropertySource.Education);
        Assert.Equal(together, property.result, 12);
        // Sets the Education share aside without deleting it, as changeToNormal brings the first
        // result back.
        property.changeToNoEducation();
        Assert.Equal(withoutGrowth, property.result, 12);
        property.changeToNormal();
        Assert.Equal(together, property.result, 12);
    }

    [Fact]
    public void Values_are_read_with_their_name_and_sign()
    {
        using var texts = new Texts();
        // descType 1 turns the value into a percentage. attack has none and is written as a
        // number, shortened from 1000 on.
        Assert.Equal("暴击率[color=#ff6600]-5%[/color]", BattleProperty.getPropertyDesc("critChance", -0.05));
        Assert.Equal("攻击力[color=#ff6600]+1.50K[/color]", BattleProperty.getPropertyDesc("attack", 1500));

        // The text follows the order of the configuration, so attack comes first although it was
        // added second. A value of 0 is left out.
        var ring = new Dictionary<string, double> { ["critChance"] = 0.1, ["attack"] = 20, ["independentAttackRate"] = 0 };
        Assert.Equal(
            "攻击力[color=#ff6600]+20[/color]，暴击率[color=#ff6600]+10%[/color]", BattleProperty.getPropertyDesc(ring));
        // The list picks the properties to be named, and attack is dropped.
        Assert.Equal("暴击率[color=#ff6600]+10%[/color]", BattleProperty.getPropertyDesc(ring, ["critChance"]));
        Assert.Equal("", BattleProperty.getPropertyDesc([]));
    }

    [Fact]
    public void The_games_own_configuration_has_them_all()
    {
        var handler = BattlePropertyDataHandler.Instance;
        // Must be set before loading, as the entries are read right afterwards.
        handler.loadAsync = false;
        handler.LoadConfig();
        // Only constants are literal fields. The comparison covers their order too, so a new
        // property has to be added at the same place in both.
        var names = typeof(BattleProperty).GetFields().Where(field => field.IsLiteral).Select(field => (string)field.GetValue(null)!);
        Assert.Equal(names, handler.configRoot.configList.Select(config => config.key));
        Assert.All(handler.configRoot.configList, config =>
        {
            Assert.True(config.calculate is UnitCalculate.Add or UnitCalculate.Mul or UnitCalculate.Max or UnitCalculate.MinusMul);
            Assert.True(config.inBattle || config.inEduData);
            Assert.NotEmpty(config.name);
        });
        Assert.Equal(1, new BattlePropertyObject(BattleProperty.SpeedRate).result); // nobody could walk
    }

    [Fact]
    public void A_property_that_nobody_configured_is_0_and_told_once()
    {
        var warnings = 0;
        // Counts only warnings that name this key, so other log lines do not disturb the result.
        void Count(LogLevel level, string text) => warnings += level == LogLevel.Warning && text.Contains("haste") ? 1 : 0;
        Log.Written += Count;
        Assert.Equal(0, new BattlePropertyObject("haste").result);
        // A second object for the same key gives no second warning, so what has been told is
        // remembered beyond the single object.
        Assert.Equal(0, new BattlePropertyObject("haste").result);
        Log.Written -= Count;
        Assert.Equal(1, warnings);
    }
}
