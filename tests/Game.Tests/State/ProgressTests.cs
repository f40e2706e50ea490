/*
 * Loads small tables in place of the game's content and moves the player's stage to see what
 * opens, what is offered and what is counted as claimed. The hub is made before the constructor
 * loads any table, and takes the tables in at preload, so a test loads its own first and calls
 * preload after. From then on updateParams and onResetEnd stand for progress. Trials and Claimed
 * turn the results into short strings.
 */
namespace Game.Tests.State;

/// <summary>Features that open, and rewards that are given, with the player's progress.</summary>
public sealed class ProgressTests : GameTest
{
    private readonly EducationData hub = new();

    public ProgressTests()
    {
        WithoutContent();
        EmptyTables.Load();
        EmptyTables.Load(ChapterDataHandler.Instance, """{"config":{"1":{"stageLimit":500}}}""");
    }

    [Fact]
    public void Parts_of_the_game_open_with_stages_and_new_beginnings()
    {
        // The last two braces of the generated table are cut off so that entries 1 to 3 can follow
        // 4 to 149; the added text closes the table again.
        EmptyTables.Load(UnlockSystemDataHandler.Instance, EmptyTables.Config(Enumerable.Range(4, 146), "{}")[..^2] + """
            ,"1":{"system":"gear","name":"装备","type":"stage","stage":5},
            "2":{"type":"stage","enable":false},
            "3":{"type":"reset","count":2}}}
            """);
        hub.preload();
        var root = hub.unlockSystemDataRoot;
        var opened = new List<int>();
        foreach (var data in root.dataList)
            data.unlockSystemAction += one => opened.Add(one.id);

        hub.chapterData!.updateParams(4);
        Assert.Contains("5", root.equipmentUnlockData.getLockDesc(hub));
        Assert.Empty(opened);
        hub.chapterData.updateParams(5);
        // Falling back to stage 3 neither closes system 1 nor announces it again later, so it
        // stands in the list once.
        hub.chapterData.updateParams(3);
        // Entry 3 asks for two new beginnings, and this is only the first.
        hub.onResetEnd();
        Assert.Equal([1], opened);
        hub.onResetEnd();
        Assert.Equal([1, 3], opened);
        Assert.Equal("尚未开放，敬请期待", root.talentUnlockData.config.lockDesc);
        Assert.Same(root.equipmentUnlockData, root.getDataByKey("gear"));
    }

    /// <summary>
    /// The reward with the id 10 is still offered at 12 and at 40, so a player who rushes past its
    /// stage doesn't lose it. At 9 there is none, shown as 0.
    /// </summary>
    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 10)]
    [InlineData(40, 10)]
    [InlineData(12, 10)]
    public void A_stage_gives_its_reward_whenever_he_passes(int stage, int expected)
    {
        LoadStageRewards();
        Assert.Equal(expected, hub.getFirstUnclaimedStageReward(stage, StageRewardTriggerType.None)?.id ?? 0);
    }

    [Fact]
    public void One_reward_can_take_others_away()
    {
        LoadStageRewards();
        hub.setStageRewardClaimed(hub.getFirstUnclaimedStageReward(11, StageRewardTriggerType.None));
        // 10 and 20 name each other in triggerCloseId, so claiming one marks the other as claimed
        // too.
        Assert.Equal("10 20", Claimed);
        // What is remembered is the stage he was at, 11, and not the reward's 10.
        Assert.Equal(11, hub.stageRewardDataRoot.maxClaimedRewardStage);
        // 30 has a range that ends with stage 32 and is no longer offered at 33. 41 comes up only
        // when the trigger is a failure.
        Assert.Equal(30, hub.getFirstUnclaimedStageReward(32, StageRewardTriggerType.None)!.id);
        Assert.Null(hub.getFirstUnclaimedStageReward(33, StageRewardTriggerType.None));
        Assert.Equal(41, hub.getFirstUnclaimedStageReward(50, StageRewardTriggerType.Fail)!.id);
        Assert.Equal([10, 20, 30], hub.getStageRewardList(ignoreHide: true).Select(reward => reward.id));
    }

    [Fact]
    public void Who_is_past_a_stage_misses_what_was_for_beginners()
    {
        hub.preload();
        hub.chapterData!.updateParams(42);
        // The hub is stopped before LoadStageRewards preloads it a second time. The stage stays at
        // 42, which is past 41, and closeByGTStage then counts that reward as claimed.
        hub.stop();
        LoadStageRewards();
        Assert.Equal("41", Claimed);
    }

    [Fact]
    public void Trials_that_are_open_come_first()
    {
        EmptyTables.Load(UnlockSystemDataHandler.Instance, EmptyTables.Config([.. Enumerable.Range(1, 80).Except([12])], """{"unlocked":true}""")[..^2] +
            ",\"12\":{\"type\":\"stage\",\"stage\":22}}}");
        hub.preload();
        var changes = 0;
        hub.changeChapterObjEvent += _ => changes++;
        // Trial3 is still locked until stage 22 and stands behind trial4; once open it takes its
        // place before it, with a single change event.
        Assert.Equal("trial1 trial4 trial3", Trials);
        hub.chapterData!.updateParams(22);
        Assert.Equal(("trial1 trial3 trial4", 1), (Trials, changes));
        hub.addTrialObj(hub.trialModuleObject3, "trial11");
        hub.addTrialObj(hub.trialModuleObject3, "trial12");
        hub.addTrialObj(hub.trialModuleObject3, "trial11");
        // Trial11 was added twice and is there once.
        Assert.Equal([hub.trial12Obj, hub.trial11Obj], hub.trialModuleObject3.trialList);
        Assert.Equal((33, 23), (hub.chapterObjs.Count, hub.trialDataRoots.Count));
        Assert.All(hub.chapterObjs, pair => Assert.Same(pair.Value, hub.getChapterObj(pair.Value.dataRoot)));
    }

    [Fact]
    public void Settings_change_with_experience()
    {
        hub.preload();
        hub.chapterData!.updateParams(15);
        Assert.Equal((false, false), (hub.settingData.autoPause, hub.settingData.powerSaving));
        // What he has switched on himself stays on at stage 200, where power saving comes on
        // without him.
        hub.setAutoPauseSetting(true);
        hub.chapterData.updateParams(200);
        Assert.Equal((true, true), (hub.settingData.autoPause, hub.settingData.powerSaving));
    }

    private static string[] Forges => ["trial5", "trial6", "trial7", "trial8", "trial9"];

    /// <summary>
    /// The forges are left out so that only the order of the other trials is compared; Except keeps
    /// that order.
    /// </summary>
    private string Trials => string.Join(' ', hub.trialModuleObject2.trialList.Select(trial => trial.mode).Except(Forges));

    private string Claimed =>
        string.Join(' ', hub.stageRewardDataRoot.dataList.Where(reward => reward.claimed).Select(reward => reward.id));

    private void LoadStageRewards()
    {
        EmptyTables.Load(StageRewardDataHandler.Instance, """
            {"chose":{"1":{}},"config":{
                "10":{"triggerCloseId":20},
                "20":{"triggerCloseId":10},
                "30":{"stageRange":true,"maxStage":32},
                "41":{"triggerType":"fail","closeByGTStage":true},
                "1000001":{}}}
            """);
        hub.preload();
    }
}
