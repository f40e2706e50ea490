/*
 * Plays the coin event of week 5, once by taps in its window and once on the data of a hub loaded
 * without one. A flip costs one point and turns over a coin of the current circle; an arrow, key
 * "10", leads to the next circle or, from the last, to the next board. Stages reached on the way
 * have rewards of their own. StartFresh clears what the sample player has already played before
 * anything is counted.
 */
using CircleHDUI;

namespace Game.Tests.Events;

/// <summary>The coins that are turned over, circle by circle.</summary>
public sealed class CircleHDTests : GameTest
{
    private static CircleHDData Coins => Hub.circleHDData1!;

    [Fact]
    public void The_coins_of_a_run_are_played_to_the_portrait_and_the_next_run_is_fresh()
    {
        EnterInWeek(5);
        Coins.StartFresh();
        Hub.TellEventRenewed(Coins);
        var window = OpenFromList<CircleHDWindow>(Coins);
        var page = window.Page<CircleHDCircleNode>()!;
        Tap(page.btn);
        Assert.Equal(0, Coins.curCount); // he has no coin yet
        Hub.addCircleHDCount(Coins, 40);

        Tap(page.btn);
        Tap(page.btn);
        Assert.Equal((39, 1), (Coins.hdPoint, Coins.curCount)); // while the light runs
        // The page is busy until its status is Over; a tap before that is lost, as the second one
        // above was.
        PlayUntil(() => page.status == CircleHDCircleNodeStatus.Over);
        while (Coins.hdPoint > 0)
        {
            var map = Coins.curMapID;
            Tap(page.btn);
            PlayUntil(() => page.status == CircleHDCircleNodeStatus.Over);
            // A new map id means that the board is finished: its coins must all be given, and the
            // reward window has to be closed before the next tap.
            if (Coins.curMapID != map)
            {
                Assert.All(Coins.preMap.rewardList, reward => Assert.True(reward.IsGiven));
                CloseRewards();
            }
        }

        // 40 flips must get past two boards at least, which the arrows make possible by cutting
        // circles short.
        Assert.InRange(Coins.curMapID, 2, 5);
        for (var i = 0; i < Coins.stageList.Count; i++)
        {
            Assert.True(HasDot(Coins));
            // Single demands exactly one claim button in the row, so a stage that was not reached
            // would fail here.
            Tap(UIRoot.VisibleIn((UIComponent)page.stageList.GetItem(i)!).OfType<Label>().Single(static tag => tag.Text == "領取"));
            CloseRewards();
        }

        Assert.True(Hub.isPlayerOwnReward(Coins.stageList[^1].config.reward[0]));
        // An open task would light the same dot and hide whether the stages still do.
        foreach (var task in Coins.taskList)
            task.reset(); // what the sample player did while he grew
        Assert.False(HasDot(Coins));

        Skip(TimeSpan.FromDays(42));
        TurnCalendar();
        // The window that was left open must close by itself when the run is over.
        PlayUntil(() => Top != window);

        // A run begins on map 0 at circle 2, the outer one.
        Assert.Equal((0, 0, 2), (Coins.totalHDPoint, Coins.curMapID, Coins.curCircle));
        Assert.All(Coins.templates.Values.SelectMany(map => map.rewardList), reward => Assert.Equal(CircleHDRewardStatus.None, reward.status));
    }

    [Fact]
    public void The_task_for_each_day_comes_again()
    {
        EnterInWeek(5);
        var visit = Coins.tasks[1];
        Hub.claimHDTask(visit, Coins);
        Assert.Equal(TaskStatus.AllClaim, visit.status);

        Skip(TimeSpan.FromDays(1));
        // The new day reaches the task while the game plays on, without a call to TurnCalendar.
        PlayUntil(() => visit.status != TaskStatus.AllClaim);
    }

    [Fact]
    public void Arrows_come_after_half_of_a_circle_and_the_last_one_gives_the_rest_of_the_board()
    {
        SetWeek(5);
        var hub = SamplePlayer.Mid.LoadHub();
        var data = hub.circleHDData1!;
        data.StartFresh();
        hub.addCircleHDCount(data, 500);
        // Circle 2 has twelve places and circle 3 has four; play goes from the larger to the
        // smaller.
        Assert.Equal([12, 4], new[] { 2, 3 }.Select(circle => data.curMap.rewardMap[circle].Count));

        var flips = 0;
        for (; !data.IsFinished; flips++)
        {
            // Kept from before the flip, because an arrow changes the current circle or board.
            var (map, circle) = (data.curMap, data.curCircle);
            var coins = hub.claimCircleHDRewardData(data, out var key, out var drawn);
            Assert.Equal(circle, drawn);
            // There are three outcomes: a coin gives itself; an arrow before the last circle gives
            // null and moves one circle on; an arrow in the last circle gives the coins of the
            // board that are left.
            if (key != "10")
                Assert.Equal([(key, CircleHDRewardStatus.Claimed)], coins!.Select(coin => (coin.key, coin.status)));
            else if (circle < map.maxCircle)
                Assert.Equal((null, circle + 1), (coins, data.curCircle));
            else
                Assert.Equal(map.rewardList.Where(coin => !coin.IsGiven), coins);

            // A copy is loaded from the save after every flip, so a state in the middle of a
            // circle or just after an arrow must survive as well.
            var copy = new CircleHDData();
            copy.reloadByData(JsonParse.DeserializeObject(JsonParse.SerializeObject(data.toCacheData())), data.config);
            Assert.Equal((data.curMapID, data.curCircle, data.curCount), (copy.curMapID, copy.curCircle, copy.curCount));
        }

        // The 500 points never run short, since 115 flips at most may finish the event.
        Assert.InRange(flips, 60, 115); // 156 places
    }
}
