/*
 * The tests play one game against the server while helpers, who are players without a game, save
 * their own share of the bridge. Counts go up through Hub.stat calls, AskForBWHDWork exchanges
 * them with the server, and PlayUntil lets frames run until the answer shows in Bridge. The share
 * of a helper is JSON that names its run, and this decides whether it counts. Bridge is read anew
 * from Hub at each use, so it stays valid after ComeBack.
 */
using BWHDUI;
using HDCommonUI;
using HDUI;

namespace Server.Tests;

/// <summary>The bridge that all players of a server repair.</summary>
public sealed class SharedBridgeTests : GameTest
{
    private const int Bosses = 1;

    private static BWHDData Bridge => Hub.bwhdData!;

    private static (double Count, TaskStatus Status) Of(int task) => (Bridge.tasks[task].count, Bridge.tasks[task].status);

    /// <summary>
    /// Doubled braces stand for single ones: run 3 with {"1":{"tc":9}} gives
    /// {"run":3,"task":{"1":{"tc":9}}}.
    /// </summary>
    private static string Table(int run, string tasks) => $"{{\"run\":{run},\"task\":{tasks}}}";

    private static IEnumerable<T> Cells<T>(UIList list) => Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<T>();

    /// <summary>
    /// Logs in a further player who has no game running, so that he can save a table as somebody
    /// else.
    /// </summary>
    private Player Helper(string device)
    {
        var helper = World.NewPlayer(device);
        TestServer.Wait(() => helper.Login(0));
        return helper;
    }

    [Fact]
    public void One_finishes_it_alone_or_sees_at_the_next_start_what_others_did_in_this_run()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        // Counts are compared with this value, as the sample player need not start at zero.
        var before = Of(Bosses).Count;
        Hub.statJBBOSS(new TaskParameters(2));
        Hub.AskForBWHDWork();
        PlayUntil(() => Of(Bosses).Count == before + 2);

        var run = Bridge.Run.Period;
        // Task 99 is one that the server does not know, and its answer must leave it out.
        var told = TestServer.Wait(() => Helper("helper").Save("bwhd", Table(run, """{"1":{"tc":9.5},"2":{"tc":-5},"99":{"tc":7}}""")));
        Assert.DoesNotContain(99, told.Data.BwhdModels.Keys);
        // This share names the run before, so its 1000 must not show up in the count below.
        TestServer.Wait(() => Helper("sleeper").Save("bwhd", Table(run - 1, """{"1":{"tc":1000}}""")));
        Play(1);
        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Of(Bosses).Count > before + 2);
        // 11.5 is his own 2 and the helper's 9.5.
        Assert.Equal((before + 11.5, TaskStatus.Complete), Of(Bosses));
        Assert.Equal(2, ((BWHDTaskData)Bridge.tasks[Bosses]).model!.Users.Count);

        Hub.statJBBOSS(new TaskParameters(25));
        Hub.statTG(new TaskParameters(150));
        Hub.statCQBX(new TaskParameters(10));
        Hub.statFB(new TaskParameters(10));
        PopupManager.Instance.HideAllWindow();
        var window = OpenFromList<BWHDWindow>(Bridge); // which asks the server
        PlayUntil(() => Bridge.Built == 1);
        // A tap claims a task and changes the list, so the first complete cell is looked up again
        // in each round.
        while (Bridge.taskList.Exists(static task => task.status == TaskStatus.Complete))
        {
            Tap(Cells<HDTaskCellNode>(window.Page<BWHDTaskNode>()!.taskList).First(static cell => cell.status.SelectedPage == "complete").btn);
            Play(0.5);
        }

        Assert.Equal(300, Bridge.hdPoint);
        TapTab(window, HDModule.Reward);
        Play(0.5);
        Tap(Cells<HDRewardCellNode>(window.Page<HDRewardNode>()!.rewardList).First().btn);
        Tap(Open<HDPurchaseWindow>().viewNode.btn);
        PlayUntil(() => Top == window);
        // The first reward costs 80 of the 300 points and can be bought once.
        Assert.Equal((220, true), (Bridge.hdPoint, Bridge.rewardList[0].reachMaxCount));
        Assert.False(Main.redPointManager.getRedPointObj(Bridge.redPointKey).isRedPoint);

        Play(1);
        // Six weeks later the next run has begun, and points, counts, progress and purchases start
        // from zero.
        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Bridge.Run.Period == run + 1);
        Play(3);
        Assert.Equal((0, 0.0, 0f, 0), (Bridge.hdPoint, Of(Bosses).Count, Bridge.Built, Bridge.rewardList[0].count));
    }

    [Fact]
    public void An_answer_that_was_asked_for_in_the_last_run_counts_nothing()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        // This first exchange is over before the count is noted, so that it cannot shift the
        // numbers below.
        Hub.AskForBWHDWork();
        Play(3);
        var before = Of(Bosses).Count;
        TestServer.Wait(() => Helper("helper").Save("bwhd", Table(Bridge.Run.Period, """{"1":{"tc":9}}""")));
        Hub.AskForBWHDWork();
        var upload = HttpUtils.Instance!.packUpdateRequest;
        // The order matters: the event is renewed while the request is on its way, so its answer
        // arrives in a run that did not ask for it.
        PlayUntil(() => upload.status == HttpStatus.Send);
        Hub.TellEventRenewed(Bridge);
        PlayUntil(() => upload.status == HttpStatus.Succ);
        Assert.Equal(before, Of(Bosses).Count);

        // The helper's 9 was not lost: a request made after the renewal brings it.
        Hub.AskForBWHDWork();
        PlayUntil(() => Of(Bosses).Count == before + 9);
    }

    [Fact]
    public void What_he_does_in_the_last_seconds_still_counts_for_his_letter()
    {
        SetDate(new(EventCalendar.Monday(3).Date.AddSeconds(-100), TimeSpan.Zero));
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Bridge.openData!.remainTime == 9);
        Hub.AskForBWHDWork();
        // The last exchange was asked for with nine seconds left, so these 30 come too late for it
        // and must be counted by the time the event has closed.
        PlayUntil(() => Bridge.openData!.remainTime == 4);
        Hub.statJBBOSS(new TaskParameters(30));
        PlayUntil(() => !Bridge.isOpen);
        Play(5);
        Assert.Equal(TaskStatus.AllClaim, Of(Bosses).Status);
    }

    [Fact]
    public void Ten_golden_chests_out_of_the_store_pay_the_points_of_ten()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Late);
        Give("gem", 3000);
        var chests = Hub.storeDataRoot.getData(10)!;
        Hub.openChestByStoreItem(chests, chests.getCurCost(Hub), 10);
        PlayUntil(() => Hub.checkCanOpenChest() == 0);
        // Ten chests at 12 points each.
        Assert.Equal(120, Bridge.hdPoint);
    }
}
