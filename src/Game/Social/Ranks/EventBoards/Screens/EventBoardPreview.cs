using Messages;

namespace Game.Social;

/// <summary>The board of a trial event, empty and with players, and its rewards.</summary>
public sealed class EventBoardPreview : EventPreview
{
    private const int OwnPlace = 5;

    private static readonly string[] Names = ["柳三更", "一刀沒砍中", "賣油郎", "阿蠻", "收傘的", "[b]路過的[/b]", "小滿", "鐵匠二娘", "半壺酒", "渡船的"];

    public EventBoardPreview() : base(week: 3)
    {
        Open("the first event's board before any answer", () => new TrialHDRankWindow(Board(1)));
        Step("with players", () => Show(1, Names.Length));
        Open("the second event's board", () => new TrialHDRankWindow(Board(2)));
        Step("with two players", () => Show(2, 2));
        Open("the rewards", () => new EventBoardRewardWindow(Board(1).config, OwnPlace));
    }

    /// <summary>A list in which the player stands fifth.</summary>
    /// <param name="best">The score of the first.</param>
    public static IEnumerable<RankGetUserModel> Players(int count, double best) => Enumerable.Range(1, count).Select(no => new RankGetUserModel
    {
        UserId = no == OwnPlace ? Hub.accountData!.userId : $"other{no}",
        UserName = Names[(no - 1) % Names.Length],
        UserAvatarId = no,
        TitleId = 10 + no,
        TitleTargetTime = no <= 3 ? -1 : 0,
        Infos = { ["maxStage"] = "340" },
        Data = new RankGetUserDataModel { No = no, Count = Math.Round(best / Math.Sqrt(no)) },
    });

    private static TrialHDRankData Board(int id) => Hub.trialHDRankDataRoot.getData(id)!;

    private static void Show(int id, int count)
    {
        List<RankGetUserModel> players = [.. Players(count, best: 48_200)];
        var own = players.ElementAtOrDefault(OwnPlace - 1)?.Data ?? new();
        Board(id).curr.count = own.Count;
        Hub.trialHDRankGetSuccByRequest(new Dictionary<int, TrialHDRankGetModel>
        {
            [id] = new() { Rank = new() { Deadline = NTPManager.Instance.time + 300_000, Data = own }, List = { players } },
        });
    }
}
