/*
 * Plays the chest event of week 3 through its window and on its data, and tries the pay of tasks
 * in its sister events. Points come from tasks, store packs or addChestHDCount, and each prize
 * costs one; the last prize of a chest opens the next. There are 33 prizes in six chests. Tests
 * that count prizes call StartFresh and TellEventRenewed first, so that what the sample player has
 * already taken does not disturb the numbers.
 */
using ChestHDUI;
using HDCommonUI;

namespace Game.Tests.Events;

/// <summary>The snowed-in chests, played by taps.</summary>
public sealed class ChestHDTests : GameTest
{
    private static ChestHDData Chests => Hub.chestHDData1!;

    private static int[] Shown => [.. Chests.curRewardList.Select(static reward => reward.id)];

    [Theory]
    [InlineData(3, "HD2")]
    [InlineData(3, "ChestHD1")]
    [InlineData(4, "HD4")]
    public void A_task_pays_gold_once_he_has_points_for_all_that_is_left(int week, string key)
    {
        EnterInWeek(week);
        var data = Hub.LiveEvents.WithTasks.Single(data => data.redPointKey == key);
        data.addCount(100);
        Hub.statJBBOSS(new TaskParameters(5));
        var task = data.Tasks.First(static task => task.IsReady);
        // The pay is asked for before the claim, since claiming may move the task on to its next
        // step.
        var (points, gold, pay) = (data.hdPoint, Hub.totalGold, Hub.PayOf(task));
        Assert.Equal(Resource.Gold, pay.rewardId);
        task.ClaimThrough(Hub);
        Assert.Equal((points, gold + pay.count), (data.hdPoint, Hub.totalGold));
    }

    [Fact]
    public void He_thaws_prize_after_prize_until_all_six_chests_are_empty_and_no_dot_is_left()
    {
        EnterInWeek(3);
        Chests.StartFresh();
        Hub.TellEventRenewed(Chests);
        // Five days of play must bring enough points for the whole event, as the range below
        // checks.
        for (var day = 0; day < 5; day++)
        {
            Hub.statMRDL();
            Hub.statJBBOSS(new TaskParameters(5));
            Hub.statTG(new TaskParameters(30));
            Hub.statCQBX(new TaskParameters(2));
            Hub.statFB(new TaskParameters(2));
            Skip(TimeSpan.FromDays(1));
        }

        var window = OpenFromList<ChestHDWindow>(Chests);
        var page = window.Page<ChestHDChestNode>()!;
        Tells("熱水用完了，做做任務再燒一壺！", () => Tap(page.btn));
        TapTab(window, HDModule.Task);
        // The search starts again after each claim, because a claimed task can be complete once
        // more at its next step.
        while (Chests.taskList.Find(static task => task.status == TaskStatus.Complete) is { } done)
            done.ClaimThrough(Hub);
        // With 33 prizes this allows 33 to 36 points: enough for all, with hardly any left over.
        Assert.InRange(Chests.hdPoint, Chests.rewardList.Count, Chests.rewardList.Count * 1.1);
        TapTab(window, HDModule.Store);
        // With gems in hand, a refusal cannot come from a lack of them.
        Give("gem", 100);
        BothWaterPacksSay("手上的熱水，夠把剩下的全化開了。");
        TapTab(window, HDModule.Chest);

        List<int> sizes = [];
        while (Chests.HasPrizes)
        {
            // An untouched chest has just come up, so its visible cells are counted once per
            // chest.
            if (Chests.curRewardList.TrueForAll(static reward => !reward.isClaimed))
                sizes.Add(page.Children.OfType<ChestHDRewardNode>().Count(static cell => cell.Visible));
            var points = Chests.hdPoint;
            Tap(page.btn);
            Tap(page.btn); // while the light hops
            PlayUntil(() => Top is RewardWindow);
            // Two taps, but one point spent: the second must do nothing while the first draw runs.
            Assert.Equal(points - 1, Chests.hdPoint);
            Play(1);
            ((RewardWindow)Top!).CloseBtnEvent();
            PlayUntil(() => Top == window);
        }

        Assert.Equal([6, 6, 6, 6, 6, 3], sizes);
        // A point that comes after the last prize has no use, so it must light no dot.
        Hub.addChestHDCount(Chests, 1);
        Assert.False(HasDot(Chests));
        Tells("六口箱子全空了！", () => Tap(page.btn));
        TapTab(window, HDModule.Store);
        BothWaterPacksSay("六口箱子全空了！");
        // The refused taps have neither spent that point nor added to it.
        Assert.Equal(1, Chests.hdPoint);

        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        // When the event returns, points and total are gone and the 33 prizes are back.
        Assert.Equal((0, 0, 33), (Chests.hdPoint, Chests.totalHDPoint, Chests.rewardList.Count(static reward => !reward.isClaimed)));
        Assert.Equal([1, 2, 3, 4, 5, 6], Shown);
        Assert.Equal(0, Chests.tasks[3].index);

        void BothWaterPacksSay(string refusal) =>
            Assert.All(window.Page<EventStoreNode>()!.nodeList.Children.OfType<EventStoreCellNode>().Take(2), pack =>
            {
                // A tap right after another is ignored, so some time has to pass before each.
                Play(1);
                Tells(refusal, () => Tap(pack.btn));
            });
    }

    [Fact]
    public void A_pack_is_bought_for_gems_until_he_lacks_them_or_it_is_sold_out()
    {
        EnterInWeek(3);
        var window = OpenFromList<ChestHDWindow>(Chests);
        TapTab(window, HDModule.Store);
        Hub.costResource(Resource.Gem, Hub.totalGem);
        var points = Chests.hdPoint;
        // Index 0 shows that he cannot pay; it must turn to 1 in the open window as soon as gems
        // come.
        Assert.Equal(0, Pack().btn.isEnough.SelectedIndex);

        Give("gem", 100);
        Assert.Equal(1, Pack().btn.isEnough.SelectedIndex);
        Tap(Pack().btn);
        Tap(Pack().btn); // a double click buys one
        Assert.Equal((55, points + 5), (Hub.totalGem, Chests.hdPoint));
        Play(1);
        Tap(Pack().btn);
        // A pack costs 45 gems and brings 5 points: 100 to 55 to 10. The second purchase also
        // sells it out, which inCooldown shows.
        Assert.Equal((10, points + 10, 1), (Hub.totalGem, Chests.hdPoint, Pack().inCooldown.SelectedIndex));

        // Looked up anew at each call, so the test does not hold on to a cell that the list may
        // have replaced.
        EventStoreCellNode Pack() =>
            window.Page<EventStoreNode>()!.nodeList.Children.OfType<EventStoreCellNode>().Single(static row => row.itemData.id == 11311);
    }

    [Fact]
    public void A_chest_survives_a_restart_and_its_last_prize_opens_the_next()
    {
        EnterInWeek(3);
        Chests.StartFresh();
        Hub.TellEventRenewed(Chests);
        // Runs for 6, 5, 4, 3 and 2, taking five prizes and leaving one in the first chest.
        for (var left = 6; left > 1; left--)
            Hub.getChestHDRewardData(Chests)!.claimReward();
        Reload();
        // Claimed prizes still belong to the open chest, so all six ids are shown.
        Assert.Equal([1, 2, 3, 4, 5, 6], Shown);

        var last = Hub.getChestHDRewardData(Chests)!;
        last.claimReward();
        // ChestIndex counts from 0, so 1 is the second chest, with the ids 7 to 12.
        Assert.Equal((ChestHDRewardDataStatus.Over, 1), (last.status, Chests.ChestIndex));
        Reload();
        Assert.Equal([7, 8, 9, 10, 11, 12], Shown);
        Assert.Equal(27, Chests.rewardList.Count(static reward => !reward.isClaimed));

        // Goes through real JSON text and empties the same object first, so what is found
        // afterwards must have come from the save.
        static void Reload()
        {
            var saved = JsonParse.DeserializeObject(JsonParse.SerializeObject(Chests.toCacheData()));
            Chests.initialize();
            Chests.reloadByData(saved, Chests.config);
        }
    }
}
