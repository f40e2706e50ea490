/*
 * Takes one step in the tree and one in the coins, restarts within the run and again 42 days
 * later. The first restart must show the state as it was, the second the start values of run 2.
 * Each State function reads through the class's properties, so it sees the data of the current
 * start.
 */
namespace Server.Tests;

/// <summary>The tree and the coins after a restart, and for a player who comes back in their next run.</summary>
public sealed class PointEventRunTests : GameTest
{
    private static TreeHDData Tree => Hub.treeHDData1!;

    private static CircleHDData Coins => Hub.circleHDData1!;

    [Fact]
    public void The_tree_is_as_he_left_it_and_full_again_in_the_next_run()
    {
        SetWeek(2);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Tree.isOpen);
        // The slots open from 10 downwards. With three claimed, 7 is the unlocked one; in the
        // fresh run it is 10 again.
        Assert.NotNull(Hub.claimTreeHDReward(Tree, Tree.slotList[7])); // after the two that he had picked
        Play(1);
        (int, int, int) State() => (Tree.Run.Period, Tree.hdPoint, Tree.slotList.Find(slot => slot.status == TreeHDSlotDataStatus.Unlock)!.id);

        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Tree.openData!.model != null);
        Assert.Equal((1, 30, 7), State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Tree.openData!.model != null);
        Assert.Equal((2, 0, 10), State());
    }

    [Fact]
    public void The_coins_are_as_he_left_them_and_all_face_down_in_the_next_run()
    {
        SetWeek(5);
        LaunchAs(SamplePlayer.Mid);
        PlayUntil(() => Coins.isOpen);
        // The two results of the flip are of no interest here; its effect is read from the map.
        Hub.FlipCoin(Coins, out _, out _);
        Play(1);
        (int, int, int) State() => (Coins.Run.Period, Coins.hdPoint, Coins.curMap.rewardList.Count(coin => coin.IsGiven));
        // How many coins count as given is not fixed by the test, so the state after the restart
        // is compared with this one and not with numbers.
        var before = State();
        Assert.Equal((1, 2), (before.Item1, before.Item2));

        ComeBack(TimeSpan.FromHours(1));
        PlayUntil(() => Coins.openData!.model != null);
        Assert.Equal(before, State());

        ComeBack(TimeSpan.FromDays(42));
        PlayUntil(() => Coins.openData!.model != null);
        Assert.Equal((2, 0, 0), State());
    }
}
