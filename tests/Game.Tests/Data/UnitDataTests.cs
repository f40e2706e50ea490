/*
 * Follows one levelled value through gain, limit and save on a small unit made for the purpose.
 * Art and ArtConfig share one table of value types, whose key "effect" also names the value in the
 * JSON and in the upgrade calls.
 */
namespace Game.Tests.Data;

public sealed class UnitDataTests : GameTest
{
    public UnitDataTests() => WithoutContent();

    [Fact]
    public void Levels_rise_to_their_limit_and_last()
    {
        var config = new ArtConfig();
        config.initialize("3", JsonParse.DeserializeObject("""{"effect":{"level":2,"maxLevel":10}}"""));
        var art = new Art();
        art.reloadData(null, config);
        // Level 2 is what the configuration gives, so the save holds the id alone.
        Assert.Equal((2, """{"id":3}"""), (art.effectData!.level, JsonParse.SerializeObject(art.toCacheData())));

        var gained = new List<int>();
        art.effectData.upgradeEvent += gained.Add;
        // The trial steps up and down raise no upgradeEvent, so gained stays empty until the real
        // upgrade.
        art.testUpgradeLevel("effect", 2);
        art.testUpgradeLevel("effect", -2);
        art.upgradeLevel("effect");
        art.upgradeLevel("nothing");
        var save = JsonParse.SerializeObject(art.toCacheData());
        Assert.Equal("""{"id":3,"effect":{"lv":3}}""", save);
        art.upgradeMaxLevel();
        art.upgradeLevel("effect", 100);
        // From 2 to 3 is 1, from 3 to the limit of 10 is 7, and 100 more at the limit gain 0,
        // which still raises the event.
        Assert.Equal([1, 7, 0], gained);

        var again = new Art();
        again.reloadData(JsonParse.DeserializeObject(save), config);
        // The text was written at level 3, before the rise to 10, and loading it calls updateValue
        // once.
        Assert.Equal((3, 3, 1), (again.id, again.effectData!.level, again.Updates));
    }

    private sealed class ArtConfig : UnitConfig
    {
        public override UnitValueType[] types => Art.Types;
    }

    private sealed class Art : UnitData<ArtConfig>
    {
        public static readonly UnitValueType[] Types = [new("effect", UnitCalculate.EffectAddMultiply, UnitCalculate.EffectAddMultiply, nameof(UnitValueConfig), nameof(UnitValueData))];

        public int Updates { get; private set; }

        public override UnitValueType[] types => Types;

        protected override void updateValue() => Updates++;
    }
}
