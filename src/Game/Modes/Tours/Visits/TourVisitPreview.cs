/*
 * Scripts a walk through the visit windows with a sample player: Open shows a window, Step acts on
 * it and Expect checks the outcome. The entries share the state of Hub, so their order matters:
 * the chest is shown locked, then with friends added, then after being closed. The raid and the
 * ruin are each played to the end, which is reached when a RewardWindow is on top.
 */
using TourUI;

namespace Game.Modes;

/// <summary>A raid, a ruin with its choice of target, and the friend chest in its three states.</summary>
public sealed class TourVisitPreview : PlayerPreview
{
    public TourVisitPreview() : base(SamplePlayer.Mid)
    {
        Open("the locked chest", Chest);
        Open("the open chest", () =>
        {
            // The friends have to be in Hub before the window is built, because it deals its cards
            // from them when it initialises.
            Hub.updateFriendModel(FriendSample.Pretend(Hub));
            return Chest();
        });
        Open("the chest waits", () =>
        {
            Hub.closeTourChest();
            return Chest();
        });
        Open("a raid", () => new TourRobWindow(Visit(TourRewardType.rob), null));
        Step("three bags", () =>
        {
            var table = Top<TourRobWindow>().viewNode;
            foreach (var bag in (UIObject[])[table.guessNode2, table.guessNode7, table.guessNode9])
                Tap(bag);
        });
        // Taps four bags that differ from the first three, seven in all. The check below holds
        // only if the raid's script needs no more than that, while surplus taps are ignored.
        Step("the last bags", () =>
        {
            var table = Top<TourRobWindow>().viewNode;
            foreach (var bag in (UIObject[])[table.guessNode1, table.guessNode4, table.guessNode6, table.guessNode12])
                Tap(bag);
        });
        Expect("the raid is paid", () => UIRoot.Instance.TopWindow is RewardWindow);
        Open("a ruin", () => new TourRuinWindow(Visit(TourRewardType.ruin), null));
        Step("another target", () => Tap(Top<TourRuinWindow>().viewNode.switchBtn));
        Step("revenge", () => Tap(Top<FriendSelectWindow>().viewNode.inviteTabBtn));
        Step("chosen", () => Tap(((FriendSelectCellNode)Top<FriendSelectWindow>().viewNode.revengeList.GetItem(0)!).okBtn));
        Step("the blow", () => Tap(Top<TourRuinWindow>().viewNode.list.GetItem(0)!));
        Expect("the ruin is paid", () => UIRoot.Instance.TopWindow is RewardWindow);
    }

    private static TourChestWindow Chest() => new(Hub.getFriendChestRewardData()!);

    /// <summary>
    /// Enters the social cell again and again until it is in the Stay state with the wanted kind,
    /// so the loop ends only when that kind comes up. beginRob is called for a ruin as well, and
    /// the friend is then replaced by a random one from Hub.
    /// </summary>
    private static TourData Visit(TourRewardType kind)
    {
        var cell = Hub.tourDataRoot.dataList.Find(static one => one.type == TourRewardType.social)!;
        while (cell.status != TourStatus.Stay || cell.diceRewardType != kind)
            cell.enter(Hub.tourDataRoot);
        cell.beginRob(null);
        cell.friend.setFriend(Hub.getRandomFriend());
        return cell;
    }
}
