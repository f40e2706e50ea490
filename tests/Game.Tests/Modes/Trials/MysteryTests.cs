/*
 * Follows mysteries from the entries that open them to the moment they end, partly in the running
 * game and partly on data roots alone. `addTrialEnterCount` feeds the count that opens one,
 * `updateByNtpTime` removes what has run out, and the windows announce it and lead into its trial.
 * The last tests build their own roots, where only saved data and the table carry anything from
 * one step to the next.
 */
using Messages;

namespace Game.Tests.Modes;

/// <summary>Mysteries with the game's own numbers: six tickets from level 6 on open one for twelve hours.</summary>
public sealed class MysteryTests : GameTest
{
    private static MysteryData BehindGold => Hub.mysteryDataRoot.getData(1)!;

    [Fact]
    public void Spent_tickets_open_a_mystery_that_pays_the_announced_chips_and_vanishes_on_time()
    {
        EnterAs(SamplePlayer.Late);
        // Five entries leave the mystery one short of its six, so the run entered by the taps
        // below is the one that opens it.
        Hub.addTrialEnterCount("trial1", 6, 5);
        Open(new TrialWindow(Hub.goldTrialDataRoot)).selectLevel(5);
        Tap("enterBtn");
        var news = Open<TrialMysteryWindow>();
        var prize = news.reward[0].equipmentData!;
        Assert.Equal((2, BehindGold.equipment), (prize.config.quality.id, prize.id));
        Assert.Null(Hub.getNewMysteryTrial("trial1")); // the next run says nothing of it

        Tap(news.viewNode.confirmBtn);
        Tap(Open<TrialWindow>().viewNode.enterBtn);
        // Read before the run, since the win adds its ten chips to this same object.
        var chips = prize.chipCnt;
        PlayRun(() => Top is RewardWindow);
        Open<RewardWindow>().CloseBtnEvent();
        var entrance = Open<TrialWindow>();
        Assert.Equal(chips + 10, prize.chipCnt);

        Hub.ResumeMystery(Hub.trial22Obj, prize.id);
        Assert.Equal(2, Hub.trial22Obj.dataRoot.currentChapter);

        // Moves the clock to five seconds before the end. After two of them the mystery is still
        // listed. After six more, eight in all, it is gone and its entrance has closed by itself.
        Skip(TimeSpan.FromSeconds(BehindGold.endTime - NTPManager.Instance.time - 5));
        Play(2);
        Assert.Single(Hub.trialModuleObject3.trialList);
        Play(6);
        Assert.Equal((0, false), (Hub.trialModuleObject3.trialList.Count, entrance.IsShowing));
    }

    [Fact]
    public void A_mystery_is_announced_over_the_last_list_of_rewards()
    {
        EnterAs(SamplePlayer.Late);
        SimpleRewardListConfig reward = [new(SimpleRewardType.Resource, Resource.Gold, 1)];
        // The extra list makes a second reward window follow the first, and the handler notes
        // which window is on top when the check for a mystery runs.
        reward.extraReward = [new(SimpleRewardType.Resource, Resource.Gem, 1)];
        var first = new RewardWindow(reward) { trialObj = new TrialStageObject() };
        List<Window?> announcedOver = [];
        first.mysteryTrialCheckEvent += _ => announcedOver.Add(Top);
        Open(first);
        Play(2);
        Assert.Empty(announcedOver);

        first.CloseBtnEvent();
        Play(2);
        // The check must have run exactly once, over the window of the extra list.
        Assert.NotSame(first, Assert.IsType<RewardWindow>(Assert.Single(announcedOver)));
    }

    [Fact]
    public void Only_high_levels_of_its_own_trial_count_and_nothing_is_carried_over()
    {
        EnterAs(SamplePlayer.Mid);
        // Neither of the first two calls counts: level 5 is below 6, and trial5 is another trial.
        // Only the five entries of the third remain.
        Hub.addTrialEnterCount("trial1", 5, 9);
        Hub.addTrialEnterCount("trial5", 9, 9);
        Hub.addTrialEnterCount("trial1", 6, 5);
        Assert.Equal((false, 5), (BehindGold.isOpen, BehindGold.count));

        // 5 + 2 = 7 passes the six and opens the mystery. The count ends at 0, so neither the
        // entry too many nor the two made while it is open are kept for the next one.
        Hub.addTrialEnterCount("trial1", 6, 2);
        Hub.addTrialEnterCount("trial1", 6, 2);
        Assert.Equal((true, 0, MysteryDataSyncStatus.Upload), (BehindGold.isOpen, BehindGold.count, Hub.mysteryDataRoot.status));
        // The end time itself still belongs to the mystery, and only a second later does the
        // update report a change.
        Assert.False(Hub.mysteryDataRoot.updateByNtpTime(BehindGold.endTime));
        Assert.True(Hub.mysteryDataRoot.updateByNtpTime(BehindGold.endTime + 1));
    }

    [Fact]
    public void Weapon_types_and_slots_come_once_each_before_any_repeats_also_across_saves()
    {
        var root = SamplePlayer.Mid.LoadHub().mysteryDataRoot;
        root.getData(3)!.config.weapon.Add("stick"); // in the game each mystery has one type
        root.getData(3)!.config.trial.Add("trial24");
        var table = root.config;
        (root = new MysteryDataRoot()).reloadData(null, table);
        List<(string Weapon, int Equipment)> drawn = [];
        // Each round opens the mystery once and then rebuilds the root from its saved text, so
        // what has already been drawn must be part of the save.
        for (var i = 0; i < 10; i++)
        {
            var iron = root.getData(3)!;
            iron.open(root, 6);
            drawn.Add((iron.weaponType, iron.equipment));
            var saved = JsonParse.SerializeObject(root.toCacheData());
            (root = new MysteryDataRoot()).reloadData(JsonParse.DeserializeObject(saved), table);
        }

        // With two weapon types each pair of draws holds both. Ten draws thus give each type five
        // times, and as no draw repeats, each type gets five different pieces of equipment.
        Assert.All(drawn.Chunk(2), pair => Assert.NotEqual(pair[0].Weapon, pair[1].Weapon));
        Assert.Distinct(drawn);
    }

    [Fact]
    public void A_members_mystery_is_refreshed_not_added_twice_and_goes_when_it_ends()
    {
        var root = SamplePlayer.Mid.LoadHub().mysteryDataRoot;
        var first = root.addClanMemMysteryData("a", Found(2300, until: 100));
        root.addClanMemMysteryData("b", Found(2300, until: 100));
        // The same member's second find updates the entry he already has, and the lookup by
        // equipment follows it from 2300 to 2400.
        Assert.Same(first, root.addClanMemMysteryData("a", Found(2400, until: 200)));
        Assert.Same(root.chapter[2400], first.chapter);

        // At 101 the entry of b, which ended at 100, is dropped, while that of a now lasts until
        // 200.
        root.updateByNtpTime(101);
        Assert.Equal([first], root.clanMemMysteryDatas);

        static ClanMemMysteryTrialModel Found(int equipment, int until) =>
            new() { Module = "trial1", WeaponType = "sword", Equipment = equipment, EndTime = until };
    }
}
