/*
 * Checks ConfigMessages.Bake, which turns the JSON of a module into the bytes of a protobuf
 * message. One test reads the bytes back with the generated parser and compares values; the other
 * expects a ContentException that names file, line and slip. Both go through the helper Bake,
 * which parses the text with its places so that a message can point to them.
 */
using Bake.Configs;
using Engine;
using Game.Events;

namespace Bake.Tests.Configs;

public class ConfigMessagesTests
{
    /// <summary>
    /// Nothing is read from disk: the path is just the name that messages show, and the module's
    /// name decides which message type is written.
    /// </summary>
    static byte[] Bake(string module, string json) => ConfigMessages.Bake(module, PlacedJson.Parse(json, $"content/config/{module}.json"));

    [Fact]
    public void What_is_written_as_JSON_is_read_as_a_message()
    {
        // Some values sit at an edge: 4294967296 is 2 to the power of 32 and needs more than 32
        // bits, and the maps have both numbers and texts as keys.
        var bytes = Bake("loginBonus", """
            {
              "open": -1,
              "advancedPriceBeforeDiscount": { "prices": { "TWD": 2.5 } },
              "rewardTypes": ["free", "advanced"],
              "configs": {
                "1": {
                  "time": 4294967296,
                  "dayConfigs": {
                    "3": { "rewardInEachRewardType": { "free": {
                      "reward": { "gem": 0.1 },
                      "luckyBoxReward": { "luckyBox7": { "showPackageCount": false, "rate": [{ "min": 1.5 }] } }
                    } } }
                  }
                }
              }
            }
            """);

        var root = LoginBonusConfigRoot.Parser.ParseFrom(bytes);
        Assert.Equal(-1, root.Open);
        Assert.Equal(2.5, root.AdvancedPriceBeforeDiscount.Prices["TWD"]);
        Assert.Equal(["free", "advanced"], root.RewardTypes);
        Assert.Equal(4294967296, root.Configs[1].Time);

        var free = root.Configs[1].DayConfigs[3].RewardInEachRewardType["free"];
        Assert.Equal(0.1, free.Reward["gem"]);
        // False is also what an absent field would give, so the test asks whether the field was
        // written at all.
        Assert.True(free.LuckyBoxReward["luckyBox7"].HasShowPackageCount);
        Assert.Equal(1.5f, free.LuckyBoxReward["luckyBox7"].Rate[0].Min);
    }

    /// <summary>
    /// "2" and "02" are different keys in JSON but the same whole number, hence the message about 2
    /// twice. 2147483648 is one more than a 32-bit int can hold, so it is refused and not wrapped
    /// round.
    /// </summary>
    [Theory]
    [InlineData("cost", """{ "config": { "2": { "lst": [] } } }""", "a CostConfig has no 'lst'; there are id, list")]
    [InlineData("cost", """{ "config": { "two": {} } }""", "the keys of 'config' are whole numbers, not 'two'")]
    [InlineData("cost", """{ "config": { "2": {}, "02": {} } }""", "'config' has 2 twice")]
    [InlineData("cost", """{ "config": { "2": { "id": 1.5 } } }""", "a whole number is wanted here, not 1.5")]
    [InlineData("cost", """{ "config": { "2": { "id": 2147483648 } } }""", "a whole number is wanted here, not 2147483648")]
    [InlineData("cost", """{ "config": { "2": { "list": {} } } }""", "'list' is written as [ ]")]
    [InlineData("cost", """{ "config": [] }""", "'config' is written as { }")]
    [InlineData("cost", """{ "config": { "2": null } }""", "a CostConfig is written as { }")]
    [InlineData("object", """{ "config": [{ "salable": 1 }] }""", "true or false is wanted here, not 1")]
    [InlineData("trialBonus", """{ "buyConfig": { "rewardType": "Free" } }""", "'rewardType' is one of Normal, Luxury")]
    public void A_slip_is_told_with_file_and_line(string module, string json, string mistake)
    {
        var slip = Assert.Throws<ContentException>(() => Bake(module, "\n\n" + json));

        Assert.StartsWith($"content/config/{module}.json(3): {mistake}", slip.Message);
    }
}
