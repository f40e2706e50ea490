/*
 * Follows the jar of event 15 from a purchase with points through its first tier into the next
 * run. Its value and its goal are read from MoneyJar.Of, while the purchases go through the
 * windows.
 */
using CXHDUI;

namespace Server.Tests;

public sealed class MoneyJarTests : GameTest
{
    [Fact]
    public void Spent_points_stay_in_the_jar_whose_tiers_are_bought_in_order_anew_each_run()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        var data = Hub.hdData15!;
        var jar = MoneyJar.Of(Hub, data);
        var page = OpenFromList<CXHDWindow>(data).Page<CXHDRewardNode>()!;
        Hub.addHDCount(10, data);

        Tap(page.list1.GetItem(0)!);
        Tap(Open<HDPurchaseWindow>().viewNode.btn);
        Open<RewardWindow>().CloseBtnEvent();
        Play(1);
        // The purchase leaves no points, yet the jar still shows 100.
        Assert.Equal((0, 100), (data.hdPoint, jar.Value));

        var gems = Hub.totalGem;
        Tap(page.enterBtn);
        var chest = Open<CXHDChestWindow>().viewNode;
        Tap(chest.btn);
        Tap(Open<TillWindow>().viewNode.takeBtn);
        PlayUntil(() => jar.From > 0);
        // The first tier asks for 60 and could be bought with 100 in the jar. The next asks for
        // 150, so the chest is locked again.
        Assert.Equal((gems + 60, "lock", 150), (Hub.totalGem, chest.status.SelectedPage, jar.Goal));

        while (data.currData!.taskList.Find(task => task.status == TaskStatus.Complete) is { } done)
            Hub.claimHDTask(done, data);
        Hub.addHDCount(100, data);
        Hub.viewHdRewardStatus(data);
        Assert.Equal((240, false), (jar.Value, Main.redPointManager.getRedPointObj(data.redPointKey).isRedPoint));

        Play(1);
        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Hub.hdData15!.period == 2);
        Play(2);
        // Taken anew, because the jar above was made from the event's data before the restart.
        jar = MoneyJar.Of(Hub, Hub.hdData15!);
        var portrait = Hub.hdData15!.currData!.rewards[1];
        Assert.Equal((0, 60), (jar.Value, jar.Goal));
        Assert.Equal((true, 1), (Hub.isPlayerOwnReward(portrait.config.free[0]), portrait.count)); // he has it, so it is sold out
    }
}
