/*
 * Claims one stop of the flower path through its windows, restarts while the reward is still on
 * the screen and compares tickets, stops and the prize with the state just before the restart. A
 * second jump of 42 days must show an empty path in round 1.
 */
using FlowerPathUI;

namespace Server.Tests;

public sealed class FlowerPathRunTests : GameTest
{
    private static YLXXData Path => Hub.activeYlxxData!;

    private static FlowerTreeData Tree => Path.lotteryData.treeData;

    private static (int Tickets, int Stops, double Prize) State(SimpleRewardConfig prize) =>
        (Path.hdPoint, Tree.ClaimCount, Hub.resourceCount(prize.rewardId));

    [Fact]
    public void Killed_while_the_prize_is_shown_he_has_it_once_and_six_weeks_later_the_path_is_fresh()
    {
        SetWeek(1);
        LaunchAs(SamplePlayer.Late);
        PlayUntil(() => Tree.treeRound == 1);
        // Claims the stops before the first one that gives a resource, because a resource can be
        // counted. If that stop has index 2, stops 0 and 1 are claimed, next becomes 3, and
        // Stops[2] and the node "node3" are the same stop.
        Tree.ClaimStops(Tree.Stops.FindIndex(static stop => stop.runtimeAssignedRewards[0].rewardType == SimpleRewardType.Resource));
        Hub.addResource(Path.resourceType, 2);
        Play(1);
        var next = Tree.ClaimCount + 1;
        var prize = Tree.Stops[next - 1].runtimeAssignedRewards[0];
        var before = State(prize);
        Tap(OpenFromList<YLXXWindow>(Path).Page<FlowerPathPage>()!.GetChild<FlowerStopNode>($"node{next}")!);
        Tap(Open<FlowerClaimWindow>().viewNode.defaultClaimButton);
        Open<RewardWindow>();
        var after = State(prize);
        // One ticket is gone and the stop counts as claimed while the reward window is still open,
        // so the restart below has nothing left to pay.
        Assert.Equal((before.Tickets - 1, next), (after.Tickets, after.Stops));
        Assert.True(after.Prize > before.Prize);

        ComeBack(TimeSpan.FromMinutes(1));
        PlayUntil(() => Path.openData!.model != null);
        Assert.Equal(after, State(prize));

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Path.openData!.model != null);
        Assert.Equal((0, 0, 1), (Path.hdPoint, Tree.ClaimCount, Tree.treeRound));
    }
}
