/*
 * Previews the ranking page in its different states. Show makes up a server answer and passes it
 * to the hub, whose success action makes the open page redraw itself. The first step must stay
 * first, because the others look for the page in the window on top.
 */
using Messages;

namespace Game.Events;

/// <summary>The board of the orchid path: empty, with the player in sight, and scrolled past him.</summary>
public sealed class YLXXRankPreview : EventPreview
{
    public YLXXRankPreview() : base(week: 1)
    {
        Open("nobody yet", () => new YLXXWindow(Hub.activeYlxxData!, HDModule.Rank));
        Step("the player among others", () => Show(30));
        Step("scrolled past him", () => Page.list.list.ScrollToItem(25));
        Step("others alone", () => Show(4));
        Step("the rules", () => Page.infoBtn.Clicked.Raise());
    }

    private static YLXXUI.YLXXRankNode Page => Top<YLXXWindow>().Page<YLXXUI.YLXXRankNode>()!;

    private static void Show(int count)
    {
        List<RankGetUserModel> players = [.. EventBoardPreview.Players(count, best: 640)];
        // Without the player among those made up, an empty entry stands for him, so his score is
        // 0.
        var own = players.Find(static user => user.UserId == Hub.accountData!.userId)?.Data ?? new();
        Hub.getScoreRankDataByKey("ylxx")!.curr.count = own.Count;
        // A deadline in the future is needed for the countdown to appear.
        Hub.scoreRankGetSuccByRequest(new Dictionary<string, ScoreRankGetModel>
        {
            ["ylxx"] = new() { Period = 1, Rank = new() { Deadline = NTPManager.Instance.time + 300_000, Data = own }, List = { players } },
        });
    }
}
