/*
 * Registers a row of named steps in its constructor, on top of SamplePlayer.Mid, each putting one
 * reward window, message or node on screen. The steps hand over delegates, so a window and its
 * data are made when the delegate runs and not at registration. Rewards only parses a list, while
 * Given also has Hub instantiate and claim it, so steps that use Given act on the state behind
 * Hub.
 */
using CommonUI;
using EducationUI;

namespace Game.Meta;

/// <summary>The windows that show rewards and messages during a battle.</summary>
public sealed class RewardsPreview : PlayerPreview
{
    /// <summary>
    /// The second answer names result 2 and so the 100 gold under rewards 2; the first names none,
    /// for which StageRewardOption has 1 as its default.
    /// </summary>
    private const string Adventure = """
        {"config":{"1":{"rewards":{"1":{"equipmentTryUse2":1},"2":{"gold":100}}}},
        "chose":{"1":{"desc":"路旁坐著一位老丈，膝上橫著一件兵器。\n他說可以借你一用。","option":[{"desc":"借{0}"},{"desc":"討點盤纏","result":2}]}}}
        """;

    public RewardsPreview() : base(SamplePlayer.Mid)
    {
        Open("one thing", () => new RewardWindow(Rewards("""{"equipment2":1}""")) { type = RewardWindowType.Detail });
        Open("a few", () => new RewardWindow(Rewards("""{"gem":50,"iron":100,"equipment15121":1}""")) { showName = true, title2 = "首次通過" });
        // The range starts at 1, so the thirty entries run from 450 to 13500 gold and none is
        // zero.
        OpenAndWait("many", () => new RewardWindow([.. Enumerable.Range(1, 30).Select(Gold)]));
        Open("nothing", () => new RewardWindow(new SimpleRewardListConfig())
        {
            title = "挑戰結束", bgType = "trialFail", needPopAni = true, noRewardText = "什麼也沒得到",
        });
        Open("what it is", () => new ItemInfoWindow(Rewards("""{"equipment15111":1}""")[0]));
        Open("a great thing", () => new RewardShowWindow(Given("""{"equipment2600":1}""")[0]));
        Open("one with many skills", () => new RewardShowWindow(Given("""{"equipment2409":1}""")[0]));
        Open("great gear", () => new RewardShowWindow(Given("""{"equipment13443":1}""")[0]));
        OpenAndWait("gold to double", () => new RewardWindow([Gold(4)]) { adsType = RewardAdsType.GoldAds });
        OpenAndWait("a trial's iron", () => new RewardWindow(Rewards("""{"iron":300}""")) { adsType = RewardAdsType.TrialResultIron });
        Open("a swap of one piece", () => new EquipmentSwapRewardWindow(Given("""{"chest201":1}""")));
        OpenAndWait("a swap", () => new RewardWindow(Given("""{"chest11":10}""")) { adsType = RewardAdsType.EquipmentSwap });
        Open("owed to inner arts", () => new RewardWindow([Raised()]));
        // The sources stay null until an extra brings one, so this needs at least one entry in
        // Hub.mindDataRoot.
        Open("all who gave a bonus", () => new RewardSourceWindow(Raised().sources!));
        OpenAndWait("to share", () => new RewardWindow([Gold(2)]) { adsType = RewardAdsType.Share, shareReward = [Gold(2)] });
        Open("the sum of many chests", () => new RewardStateWindow(Rewards("""{"equipment2":4,"equipment15111":7,"gem":1}""")));
        Step("a chest", () =>
        {
            PopupManager.Instance.HideAllWindow();
            Main.playTenChestOpenAni(Hub.chestConfigRoot.getConfig(12)!, [], null);
        });
        Open("a new level", () => new LevelUpRewardWindow(11) { reward = Rewards("""{"gem":20,"gold":1500}""") });
        Open("the narrator", () => new BossDialogueWindow(null, "山風忽止，林中無一鳥鳴。"));
        Open("a question", () => new AdventureChoseWindow(MakeAdventure(), () => { }, null) { needAni = true });
        Open("what came of it", () => new AdventureResultWindow("老丈點點頭，把兵器拋了過來。", "奇遇", "确定"));
        Open("yes or no", () => new AdventureFinishWindow("借來的兵器該還了。", "去找一把", "算了", null, null));
        Step("life that a weapon has drawn", () =>
        {
            // A bare node is shown here and no window, so windows left open by earlier steps are
            // hidden first.
            PopupManager.Instance.HideAllWindow();
            var text = Show<UnitTextNode>(UnitTextNode.URL);
            (text.page.SelectedPage, text.Y) = ("heal", 900);
            text.showText("(吸血)+120", equipmentConfig: Hub.equipmentDataRoot.getData(2)!.config);
        });
        Step("a stage of tasks", () => Show<TaskStageRewardNode>(TaskStageRewardNode.URL).reload(Main, Rewards("""{"gem":20,"iron":5}""")));
    }

    private static SimpleRewardConfig Gold(int step) => new(SimpleRewardType.Resource, Resource.Gold, step * 450);

    /// <summary>
    /// The list is sorted by type and id, not kept as written, and keys of no known type are
    /// dropped; index 0 is therefore the lowest entry.
    /// </summary>
    private static SimpleRewardListConfig Rewards(string json) => new(JsonParse.DeserializeObject<Dictionary<string, object?>>(json));

    /// <summary>
    /// The base stays 900 and each mind adds 90 under its own key, so two minds give a count of
    /// 1080 and two sources.
    /// </summary>
    private static SimpleRewardConfig Raised()
    {
        var gold = Gold(2);
        foreach (var mind in Hub.mindDataRoot.dataList.Take(2))
            gold.addExtraCount($"mind{mind.id}", 90, new SimpleRewardSource { mindData = mind, rid = Resource.Gold, count = 90 });
        return gold;
    }

    /// <summary>
    /// Returns the very list that was claimed, so a window sees the entries Hub worked on. Each
    /// call claims again.
    /// </summary>
    private static SimpleRewardListConfig Given(string json)
    {
        var reward = Hub.instantiateReward(Rewards(json));
        Hub.claimReward(reward, RewardChannel.StageReward);
        return reward;
    }

    /// <summary>
    /// The entry has to be taken between the two loads, since the second table holds no adventure.
    /// </summary>
    private static StageRewardData MakeAdventure()
    {
        EmptyTables.Load(StageRewardDataHandler.Instance, Adventure);
        var adventure = Hub.getStageRewardList(false)[0];
        EmptyTables.Load(StageRewardDataHandler.Instance, """{"noAlert":true}"""); // or he would meet with it behind the next windows, too
        return adventure;
    }

    /// <summary>
    /// The second step does nothing itself; it only adds a stop after the window has opened.
    /// </summary>
    private void OpenAndWait(string what, Func<Window> make)
    {
        Open(what, make);
        Step("its buttons rise", static () => { });
    }
}
