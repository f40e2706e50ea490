/*
 * Sets shares of three properties under the names of features and reads the results back through
 * the hub, to show how shares add up, multiply, and are taken away again.
 */
namespace Game.Tests.State;

public sealed class PropertyTests : GameTest
{
    public PropertyTests() => WithoutContent();

    [Fact]
    public void Features_share_in_a_property()
    {
        EmptyTables.Load();
        BattlePropertyDataHandler.Instance.ReadConfig("""
            {"config":{
                "1":{"key":"ChapterGetCoinRate","calculate":5,"inEduData":true},
                "2":{"key":"TrainCostCoinRate","calculate":6,"baseValue":2,"inEduData":true},
                "3":{"key":"OfflineTimeByStage","calculate":5,"baseValue":0.25}}}
            """u8.ToArray());
        var hub = new EducationData();
        hub.preload();

        hub.setPropertyValue(BattleProperty.ChapterGetCoinRate, "vip", 0.5);
        hub.setPropertyValue(BattleProperty.ChapterGetCoinRate, "art", 0.25);
        hub.setPropertyValue(BattleProperty.ChapterGetCoinRate, "art", 0.25, byAdd: true);
        // The shares add up: 0.5 + 0.25 + 0.25 = 1, so 300 becomes 300 × 2. Without the vip share
        // it is 300 × 1.5 = 450.
        Assert.Equal(600, hub.getChapterGetCoin(300));
        hub.removeProperty(BattleProperty.ChapterGetCoinRate, "vip");
        Assert.Equal(450, hub.getChapterGetCoin(300));

        hub.setPropertyValue(BattleProperty.TrainCostCoinRate, "vip", 0.5);
        hub.setPropertyValue(BattleProperty.TrainCostCoinRate, "art", 1);
        // Here each share is a factor of its own on the base: 2 × 1.5 × 2 = 6, where adding them
        // would give 5. A share of 0 is a factor of 1.
        Assert.Equal(6, hub.trainCostCoinRate);
        hub.setPropertyValue(BattleProperty.TrainCostCoinRate, "vip", 0);
        hub.setPropertyValue(BattleProperty.TrainCostCoinRate, "art", 0);
        Assert.Equal(2, hub.trainCostCoinRate);

        // 10 less the base of 0.25 is 9.75, but 0.5 gives 1 and not 0.25.
        Assert.Equal((1, 9.75f), (hub.getOfflineTimeByStage(0.5f), hub.getOfflineTimeByStage(10)));
        hub.setPropertyValue(BattleProperty.OfflineTimeByStage, "vip", 5); // not the player's own
        Assert.Equal(0.25f, hub.offlineTimeByStage);
    }
}
