/*
 * Checks that a hint's view count survives saving and loading while its id comes from the
 * configuration, and that a hint not yet seen writes no count.
 */
namespace Game.Tests.Battle;

public sealed class BattleTipTests
{
    [Fact]
    public void The_save_knows_how_often_a_hint_was_seen()
    {
        var config = new BattleTipConfig();
        config.initialize("3", JsonParse.DeserializeObject("""{"desc":"先打弓箭手","stage":5}"""));
        var tip = new BattleTipData();
        tip.reloadByConfig(config);
        Assert.False(tip.toCacheData().ContainsKey("viewCount"));

        tip.view();
        var loaded = new BattleTipData();
        loaded.reloadByData(tip.toCacheData(), config);
        Assert.Equal((1, 3), (loaded.viewCount, loaded.id));
    }
}
