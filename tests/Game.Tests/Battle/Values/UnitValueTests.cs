/*
 * Checks configs that turn a level into an effect and a cost, and the data objects that hold a
 * level on top of them. The formula tests build a config from JSON through the Value helper and
 * ask it directly. The range test has a data object draw its base value from the config, upgrades
 * it, and sends it through its cache form and back. The last test has a config object write one
 * description for each upgrade. The two nested classes supply the overrides these paths need.
 */
using Game.Tests.Core;

namespace Game.Tests.Battle;

public sealed class UnitValueTests : GameTest
{
    /// <summary>Worked out by hand: each row is a formula, its numbers, a level and what it brings there.</summary>
    [Theory]
    [InlineData(UnitCalculate.EffectAddMultiply, "[1,2,3]", 1, 10)]
    [InlineData(UnitCalculate.EffectAddMultiply, "[1,2,3]", 5, 19)] // 10 + 1 + 2 + 3 + 3
    [InlineData(UnitCalculate.EffectAddMultiply, "2", 3, 14)]
    [InlineData(UnitCalculate.EffectMultiplyPow, "[1.1]", 3, 12.1)]
    [InlineData(UnitCalculate.EffectMultiplyPow, "[2,3]", 4, 180)] // 10 * 2 * 3 * 3
    [InlineData(UnitCalculate.EffectMultiplyPowExtra, "[2,3]", 1, 25)] // 10 * 2 + 5
    [InlineData(UnitCalculate.EffectMultiplyPowExtra, "[2,3]", 3, 245)] // (25 * 3 + 5) * 3 + 5
    [InlineData(UnitCalculate.EffectAddNExtra, "[2]", 3, 16)]
    [InlineData(UnitCalculate.EffectCal1, "[0.5,0.2]", 3, 14.4)] // 10 * 1.2 * 1.2
    [InlineData(UnitCalculate.EffectCal2, "[2,3]", 1, 10)]
    [InlineData(UnitCalculate.EffectCal2, "[2,3]", 3, 30)] // 10 + 1 * 5 + 3 * 5
    [InlineData(UnitCalculate.EffectAddMultiply1, "[1,5]", 3, 12)]
    [InlineData(UnitCalculate.EffectAddMultiply1, "[1,5]", 6, 19)] // 10 + 4 * 1 + 5: the last level
    [InlineData(UnitCalculate.EffectCal3, "[2,3]", 1, 0)]
    [InlineData(UnitCalculate.EffectCal3, "[2,3]", 3, 120)] // 10 * (3 + 9)
    [InlineData(UnitCalculate.Add, "[1]", 3, 0)]
    public void Effects_grow_with_the_level(UnitCalculate formula, string steps, int level, double effect)
    {
        var config = Value($$"""{"effect":{"base":10,"baseExtra":5,"extra":{{steps}}},"maxLevel":6}""", effectType: formula);
        Assert.Equal(effect, config.getEffect(level), 9);
    }

    [Theory]
    [InlineData(UnitCalculate.EffectAddMultiply, 103, 201)] // 100 + 1 + 2; 100 + 101
    [InlineData(UnitCalculate.EffectMultiplyPow, 200, 200)] // 100 * 2 * (1 * 2) * 0.5; 100 + 100
    [InlineData(UnitCalculate.EffectCal1, 0, 0)]
    public void Levels_cost_more_and_more(UnitCalculate formula, double third, double toThird)
    {
        var config = Value("""{"cost":{"base":100,"baseExtra":2,"rate":0.5,"extra":[1,2]}}""", costType: formula);
        Assert.Equal(third, config.getCost(3));
        // The total stops short of the level asked for: it holds the costs of levels 1 and 2, not
        // the third.
        Assert.Equal(toThird, config.getTotalCostByLevel(3));
    }

    [Fact]
    public void What_the_player_drew_from_the_ranges_is_saved_with_the_level()
    {
        var config = Value(
            """{"effect":{"base":[{"min":0,"max":5},{"min":2,"max":5}],"extra":1},"cost":{"userLevel":{"3":20}},"maxLevel":10}""");
        var effect = config.effect!;
        // Both ranges reach up to 5. On such a tie the first one counts as the best, so its
        // minimum of 0 is reported too.
        Assert.Equal((0, 0, 5), (effect.maxBaseIndex, effect.minBaseValue, effect.maxBaseValue));
        Assert.Equal((6, 1), (config.getMaxEffect(2, effect), config.getMinEffect(2, effect)));

        var ring = new DrawnValue();
        // The first number picks the range, the second is half of 2^31 and gives 2 + 0.5 * 3 =
        // 3.5. A fifth draw would fail the test.
        using (new Draws(1, 1 << 30, 0, 0)) // the second range, half way up
            ring.reloadDataByConfig(config);
        Assert.Equal((3.5, 4.5), (ring.effect, ring.nextEffect));

        var gained = 0;
        ring.upgradeEvent += levels => gained = levels;
        ring.upgradeLevel();
        // The costs are keyed by the level to be reached: at level 2 the entry for "3" applies.
        Assert.Equal(20, ring.costUserLevel);
        ring.upgradeLevel(20);
        // Twenty levels are asked for, but maxLevel 10 leaves room for 8 from level 2, and the
        // event reports those 8. The effect is 3.5 + 9 * 1 = 12.5, and at the top the next effect
        // equals the present one.
        Assert.Equal((8, 12.5, 12.5, true), (gained, ring.effect, ring.nextEffect, ring.isMaxLevel));

        // Goes through JSON text, so the drawn 3.5 must survive being written and parsed, or the
        // effect would not come back as 12.5.
        var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(ring.toCacheData()));
        var loaded = new DrawnValue();
        loaded.reloadDataByData(saved, config);
        Assert.Equal((10, 12.5), (loaded.level, loaded.effect));

        loaded.upgradeLevel(1, replace: true);
        // Level 1 is not written to the cache.
        Assert.False(loaded.toCacheData().ContainsKey("lv"));
        loaded.reloadDataByData(JsonParse.DeserializeObject("""{"lv":3,"level":99}"""), config);
        // The 99 under "level" outweighs the 3 under "lv" and is cut to maxLevel 10. The effect is
        // 2 + 9 * 1 = 11.
        Assert.Equal((10, 11), (loaded.level, loaded.effect)); // from before there were ranges: the weakest of the second
    }

    [Fact]
    public void Each_level_says_what_it_adds()
    {
        var ability = new Ability();
        ability.initialize("7", JsonParse.DeserializeObject(
            """{"effect":{"desc":["伤害提高[rate]","伤害大增[rate]"],"maxLevel":4,"effect":{"base":0.1,"extra":[0.05,0.1]}}}"""));
        Assert.Equal(7, ability.id);
        // Four levels give three texts, one per upgrade. Each shows the step gained, 0.05, 0.1 and
        // again 0.1, not the whole effect at that level.
        Assert.Equal(
            ["伤害提高[color=#FF6600]5%[/color]", "伤害提高[color=#FF6600]10%[/color]", "伤害大增[color=#FF6600]10%[/color]"],
            ability.effectDescObjs!.Select(level => level.getResult()));

        ability.initialize(JsonParse.DeserializeObject("""{"effect":{"desc":"伤害提高[rate]"}}"""));
        // Without a maxLevel there is no end to the list, so none is kept, not even the one from
        // the first initialize, and an error is logged.
        Assert.Null(ability.effectDescObjs); // of endless levels
        ExpectError("needs a maxLevel");
    }

    private static UnitValueConfig Value(
        string json, UnitCalculate costType = UnitCalculate.EffectMultiplyPow, UnitCalculate effectType = UnitCalculate.EffectAddMultiply)
    {
        var config = new UnitValueConfig();
        config.initialize(JsonParse.DeserializeObject(json), costType, effectType);
        return config;
    }

    private sealed class DrawnValue : UnitValueData
    {
        /// <summary>
        /// Makes reloadDataByConfig draw a base value from the ranges.
        /// </summary>
        public override bool needEffectRange => true;

        public override string[] effectRangeKeys => ["effect", "luck"];
    }

    private sealed class Ability : UnitConfigWithDesc
    {
        public override UnitValueType[] types { get; } = [new("effect", UnitCalculate.EffectAddMultiply, UnitCalculate.EffectAddMultiply, nameof(UnitValueConfig), nameof(UnitValueData))];

        protected override void updateDescObj(DescObject o, UnitValueConfig con, int t) =>
            addRateByDescObj(o, con, t, "[rate]", "effect", "{0:N4}", "{0:0}%");
    }
}
