using TourUI;

namespace Game.Modes;

/// <summary>The board, a roll, the events of its cells, and the windows for more dice.</summary>
public sealed class TourPreview : PlayerPreview
{
    public TourPreview() : base(SamplePlayer.Mid)
    {
        Step("the board", () => Main.uiNode.eduTab = EduTab.Tour);
        Step("a roll", () => Tap(Page.diceNode.btn));
        Open("luck", () => Event(TourRewardType.chance));
        Open("a mishap", () => Event(TourRewardType.debuff));
        Open("a raid", () => Event(TourRewardType.rob));
        Open("a ruin", () => Event(TourRewardType.ruin));
        Open("more dice", () => new MoreDiceWindow());
        Open("dice for friends", () =>
        {
            Hub.statYQHY(new TaskParameters(1));
            return new GetDiceWindow(null);
        });
    }

    private TourMainNode Page => Main.uiNode.tourNode!;

    private TourEventWindow Event(TourRewardType kind)
    {
        var cellKind = kind is TourRewardType.rob or TourRewardType.ruin ? TourRewardType.social : kind;
        var cell = Hub.tourDataRoot.dataList.Find(one => one.type == cellKind)!;
        do
            cell.enter(Hub.tourDataRoot);
        while (cell.diceRewardType != kind);
        cell.friend.setFriend(Hub.getFakeFriend());
        cell.exit();
        return new TourEventWindow(cell, cell.diceRewardData!.rewardList * MathF.Round(cell.rate), null);
    }
}
