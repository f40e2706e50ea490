using Messages;
using RankUI;

namespace Game.Social;

public enum RankWindowRequestStatus
{
    None = 0, Prepare = 1, Stay = 2, Over = 3,
}

/// <summary>The arena's board: the best of each tier, the player's neighbours, and the remaining time.</summary>
public sealed class RankWindow : BattleWindow<RankMainNode, RankNode>
{
    private const int MostRequests = 3;

    private int _requestCount;

    /// <summary>Prepare sends the request and becomes Stay; Over becomes None.</summary>
    public RankWindowRequestStatus requestStatus
    {
        get;
        private set
        {
            if (field == value)
                return;

            field = value switch
            {
                RankWindowRequestStatus.Prepare => RankWindowRequestStatus.Stay,
                RankWindowRequestStatus.Over => RankWindowRequestStatus.None,
                _ => value,
            };
            if (value != RankWindowRequestStatus.Prepare)
                return;

            _requestCount++;
            educationData.rankGet(rankData);
        }
    }

    /// <summary>All tiers, from the highest on.</summary>
    public List<RankCellNodeData> dataList1 { get; private set; } = [];

    /// <summary>The player's own tier.</summary>
    public List<RankCellNodeData> dataList2 { get; private set; } = [];

    private RankData rankData => educationData.rankData;

    private TrialDataRoot? Arena => educationData.pvpTrialDataRoot;

    private RankGetModel? Standings => NTPManager.ConnectionEnabled ? rankData.getModel : null;

    private int RemainTime => rankData.curr.deadline - NTPManager.Instance.time;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.rewardBtn.Clicked.Add(onClickRewardBtn);
        viewNode.trialBtn.Clicked.Add(onClickTrialBtn);
        startRequest();
        reload();
        Scope.EverySecond(updateTime);
    }

    private void startRequest()
    {
        Scope.Listen(educationData, it =>
        {
            it.rankGetSuccAction += rankGetSuccAction;
            it.rankGetFailAction += rankGetFailAction;
        });
        Scope.Listen(NTPManager.Instance, it =>
        {
            it.synchronizeSuccEvent += () => viewNode.status.SelectedPage = "normal";
            it.synchronizeFailEvent += () => viewNode.status.SelectedPage = "timeError";
        });
        requestStatus = RankWindowRequestStatus.Prepare;
    }

    private void rankGetSuccAction(RankData board)
    {
        if (board != rankData)
            return;

        reload();
        requestStatus = RankWindowRequestStatus.Over;
    }

    private void rankGetFailAction(int type)
    {
        if (type == rankData.config.type)
            requestStatus = _requestCount < MostRequests ? RankWindowRequestStatus.Prepare : RankWindowRequestStatus.Over;
    }

    private void updateTime()
    {
        ShowTimeLeft();
        if (RemainTime >= 1 || requestStatus != RankWindowRequestStatus.None)
            return;

        _requestCount = 0;
        requestStatus = RankWindowRequestStatus.Prepare;
    }

    private void ShowTimeLeft() => viewNode.timeLabel.Text = BoardClock.TimeLeft(rankData.curr.deadline);

    private void reload()
    {
        ShowTimeLeft();
        viewNode.status.SelectedPage = "normal";
        viewNode.themeLabel.Text = LocalizedUtils.StringForKey(educationData.pttDataRoot.currData?.config.name);
        var offline = LocalizedUtils.StringForKey("请连接网络以查看最新排名");

        var isFirstLook = dataList1.Count == 0;
        dataList1 = [.. Standings?.List.Reverse().SelectMany(RowsOf) ?? []];
        viewNode.list1.reload(educationNode, dataList1, inRank1: true);
        if (isFirstLook && dataList1.Count > 0)
            SkipTheEmptyTiers();
        viewNode.errorLabel1.Text = Standings == null ? offline : "";

        dataList2 = Standings is { Rank.Data.No: > 0 } placed ? [.. OwnTier(placed)] : [];
        viewNode.list2.reload(educationNode, dataList2, inRank1: false);
        viewNode.errorLabel2.Text = Standings == null ? offline
            : dataList2.Count == 0 ? LocalizedUtils.StringForKey("参与英雄大会，即可获得排名") : "";
        viewNode.isEmpty.SelectedPage = Standings == null ? "both" : dataList2.Count == 0 ? "own" : "none";
    }

    /// <summary>Only the next tier that nobody has reached stays above the best player.</summary>
    private void SkipTheEmptyTiers()
    {
        var best = dataList1.FindIndex(static row => row.type == RankCellNodeData.Type.Normal);
        viewNode.list1.list.ScrollToItem(Math.Max(best - 3, 0), atStart: true); // the tier's heading, and two rows of the next one
    }

    private IEnumerable<RankCellNodeData> RowsOf(RankGetTierModel standing)
    {
        var tier = Arena?.config.pvpTiers?.ElementAtOrDefault(standing.Tier);
        return standing.List.Select(RankCellNodeData.Of).DefaultIfEmpty(RankCellNodeData.Nobody(tier)).Prepend(RankCellNodeData.Heading(tier));
    }

    private IEnumerable<RankCellNodeData> OwnTier(RankGetModel standings) => standings.NearList
        .Where(user => Arena?.getPvpTierConByScore(user.Data.Count) == getCurTierConfig())
        .Select(RankCellNodeData.Of)
        .Prepend(RankCellNodeData.Heading(getCurTierConfig()));

    private ChapterPvpTierConfig? getCurTierConfig() => Arena?.pvpTierCon;

    private void onClickRewardBtn() => PopupManager.Instance.ShowWindow(new RankRewardInfoWindow(rankData));

    private void onClickTrialBtn()
    {
        PopupManager.Instance.HideAllWindow(exclude: this); // a run's result that lies beneath leaves its trial
        educationNode.uiNode.eduTab = EduTab.Trial;
        if (Arena is { } arena)
            PopupManager.Instance.ShowWindow(TrialWindow.GetTrialWindowByDataRoot(arena));
        CloseBtnEvent();
    }
}
