using CommonUI;

namespace Game.UI;

/// <summary>Every kind of reward in its cell, with its description.</summary>
public sealed class ItemsPreview : PlayerPreview
{
    private static readonly string[] Keys =
    [
        "gold", "Q2WChip", "equipment2600", "equipment11213", "equipmentTryUse2405", "equipmentChip2405", "equipmentChip11213", "book9",
        "chest12", "chest10001", "chest10002", "chest10011", "chest400", "chest8101", "vanity20001", "bucket205", "getBucket305", "prop10",
        "prop111", "getProp131", "prop171", "avatar1", "title1", "rankTitle11", "sticker1", "bless1",
    ];

    private static readonly string[] Explained =
        ["Q2WChip", "equipment2600", "equipment11213", "equipmentChip11213", "book9", "chest12", "getBucket305", "prop10002", "bless1", "vanity20001"];

    public ItemsPreview() : base(SamplePlayer.Late)
    {
        Open("all kinds", () => new RewardWindow([.. Keys.Select(Reward), .. Worn.Take(4), Doubled()]));
        foreach (var key in Explained)
            Open(key, () => new ItemInfoWindow(Reward(key)));
        Open("a worn piece", () => new ItemInfoWindow(Worn.First(static one => !one.equipmentInstance!.config.isWeapon)));
        Open("a piece of a set as a reward", () => new RewardWindow([Reward("equipment11213")]) { type = RewardWindowType.Detail });
        Open("a skill", () => new ItemInfoWindow(Hub.equipmentDataRoot.getData(2600)!.config.skills[0]));
        Step("labels", () =>
        {
            PopupManager.Instance.HideAllWindow();
            Hub.addProp(111, 3);
            Hub.addProp(131, 1);
            var (tickets, boost) = (Show<HalfCostLabel>(HalfCostLabel.URL), Show<HalfCostLabel2>(HalfCostLabel2.URL));
            tickets.reload(Main, PropType.X2SJ);
            boost.reload(Main, PropType.DoubleIronTrialReward);
            (tickets.Y, boost.Y) = (900, 1000);
            TipLabel.Show("流雲套裝", "穿上三件才算數。\n一件兩件，只是好看。", tickets);
        });
        Step("amounts that rise", () =>
            Global.Instance.CollectObjectsAnimation([new("gold", 1500), new("iron", 20)], new Vector2(600, 1400), new Vector2(200)));
    }

    private static IEnumerable<SimpleRewardConfig> Worn =>
        Hub.heroData.suitList[0].equipments.Values.Select(static piece => new EquipmentInstanceRewardConfig(piece));

    private static SimpleRewardConfig Reward(string key) =>
        new(key, null) { count = key.StartsWith("equipment", StringComparison.Ordinal) && !key.Contains("Chip") ? 1 : 3 };

    private static SimpleRewardConfig Doubled()
    {
        var iron = new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Iron, 120);
        iron.addExtraCount("doubleReward", 120, null);
        return iron;
    }
}
