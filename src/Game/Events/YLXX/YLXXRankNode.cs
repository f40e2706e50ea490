/*
 * Shows the ranking board of the orchid event, with the player's own row kept in sight. Show
 * prepares the request and listens for answers, and selecting the page starts the request. A
 * successful answer for this board redraws all through reloadView, which also finds the player's
 * index in the list. Each scroll then uses that index to place his pinned row, and the time labels
 * are renewed every second.
 */
using RankUI;

namespace YLXXUI;

/// <summary>The players who have spent the most tickets in this run, and the time until the board is settled.</summary>
public sealed partial class YLXXRankNode : EventPage
{
    private const string Unit = "{0}次";
    private const string Rules =
        "1、排行榜的排名分数为兰券的消耗数量。\n2、当并列时先达到该分数的排在前面，如果还相同则注册更早的排在前面。\n"
        + "3、当进行过兰花奖抽奖后才会进行排名，参与排名才可获得排名奖励。\n"
        + "4、因为服务器和个人网络影响，数据可能存在延迟。当活动结束后，积分将不再更新。\n"
        + "5、奖励会在活动结束后一周内通过游戏内邮件发送，请及时查收。\n"
        + "6、如有不当行为将取消排名和排名奖励，甚至封号，请爱惜账号。";

    /// <summary>
    /// Made anew in Show, which must have run before the page is selected with a board present.
    /// </summary>
    private StandingsRequest request = null!;

    /// <summary>The server time of the last answer; 0 before the first.</summary>
    private int updateTimeOfList;

    /// <summary>The player's row in the list; -1 if he is not in it.</summary>
    private int selfListIndex = -1;

    private ScoreRankData? Board => educationData.getScoreRankDataByKey(EducationData.ScoreRankBoardKeyYLXX);

    /// <summary>
    /// Holds only while the rows of the list are as high as myRankNode. With a height of 100 and a
    /// gap of 10, index 3 begins at 330.
    /// </summary>
    private float TopOfOwnRow => selfListIndex * (myRankNode.Height + list.list.LineGap);

    /// <summary>
    /// Without a connection the list is empty, even if the board still holds an earlier answer.
    /// </summary>
    private IReadOnlyList<Messages.RankGetUserModel> Players => NTPManager.ConnectionEnabled ? Board?.getModel?.List ?? [] : [];

    protected override void OnCreated()
    {
        list.foot.Icon = "ui://YLXXUI/EmptyGarden";
        rewardBtn.Clicked.Add(onClickRewardBtn);
        infoBtn.Clicked.Add(onClickInfoBtn);
        list.list.Scroll!.Scrolled.Add(refreshPosPage);
    }

    protected override void Show()
    {
        request = new StandingsRequest(() =>
        {
            if (Board is { } board)
                educationData.scoreRankGet(board);
        });
        Scope.Listen(educationData, it =>
        {
            it.scoreRankGetSuccAction += scoreRankGetSuccAction;
            it.scoreRankGetFailAction += scoreRankGetFailAction;
        });
        reloadView();
        Scope.EverySecond(updateTime);
    }

    protected override void OnSelected(bool isSelected)
    {
        if (isSelected && Board != null)
            request.Start();
    }

    private void scoreRankGetSuccAction(ScoreRankData rankData)
    {
        // The hub's action reports any board, so answers for others must be ignored.
        if (rankData != Board)
            return;

        // Set before reloadView, which writes this time into the label.
        updateTimeOfList = NTPManager.Instance.time;
        reloadView();
        request.Succeed();
    }

    private void scoreRankGetFailAction(ScoreRankData? rankData)
    {
        if (rankData != null && rankData == Board)
            request.Fail();
    }

    private void reloadView()
    {
        var players = Players;
        isEmpty.SelectedIndex = players.Count == 0 ? 1 : 0;
        list.reload(educationNode, [.. players.Select(RankCellNodeData.Of)], inRank1: true, Unit);

        // Gives -1 when the player is not listed; his row is then filled from the board's current
        // values, or zeros without a board.
        selfListIndex = players.ToList().FindIndex(user => user.UserId == educationData.accountData?.userId);
        if (selfListIndex >= 0)
            myRankNode.reload(educationData, players[selfListIndex], inRank1: false, Unit);
        else
            myRankNode.ShowOwn(educationData, Board?.curr.no ?? 0, Board?.curr.count ?? 0, Unit);
        // Centres the player's row: with its top at 330, a height of 100 and a view of 500, the
        // list scrolls to 130.
        if (selfListIndex >= 0)
            list.list.Scroll!.PosY = TopOfOwnRow - (list.list.Scroll.ViewHeight - myRankNode.Height) / 2;
        // Called directly because the player may have entered or left the list without any
        // scrolling.
        refreshPosPage();
        updateTime();
    }

    /// <summary>Pins the player's row to the edge of the list behind which it was scrolled.</summary>
    private void refreshPosPage()
    {
        var rows = list.list;
        if (selfListIndex < 0)
        {
            posPage.SelectedPage = "bottom";
            return;
        }

        var top = TopOfOwnRow - rows.Scroll!.PosY;
        // In a view of 500 with a row of 100, a top of -20 gives "top", 450 gives "bottom" because
        // the row would end at 550, and 200 gives "normal".
        posPage.SelectedPage = top < 0 ? "top" : top + myRankNode.Height > rows.Scroll.ViewHeight ? "bottom" : "normal";
    }

    private void updateTime()
    {
        // Without a board or a deadline the text is empty, which hides the label below. After the
        // deadline the remaining time stays at 0.
        refreshLabel.Text = Board is not { curr.deadline: > 0 } board ? "" : LocalizedUtils.Format(
            "距离结算剩余:{0}", DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(0, board.curr.deadline - NTPManager.Instance.time)));
        refreshLabel.Visible = refreshLabel.Text != "";
        updateLabel.Text = updateTimeOfList < 1 ? "" : LocalizedUtils.Format(
            "更新时间:{0}", DataTimeConvert.timestampDefaultForamt(updateTimeOfList, "yyyy-MM-dd HH:mm:ss"));
    }

    private void onClickRewardBtn()
    {
        if (Board is { } board)
            PopupManager.Instance.ShowWindow(new EventBoardRewardWindow(board.config, board.curr.no));
    }

    private void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("排名规则"), LocalizedUtils.StringForKey(Rules), SimpleAlertWindowType.NoBtn)
    {
        alignType = Align.Left,
    });
}
