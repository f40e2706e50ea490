/*
 * Lists the leading users of each shared task, as the server's last answer named them. RowsOf
 * turns one task into a heading and its rows, OnInit joins the rows of all tasks into a single
 * list, and Show fills a row from its user.
 */
using BWHDUI;
using Messages;
using RankUI;

namespace Game.Events;

/// <summary>The players who have done the most for each task.</summary>
public sealed class BWHDRankWindow : BattleWindow<BWHDRankMainNode, BWHDRankNode>
{
    public BWHDRankWindow() => AddPackages("RankUI", "TitleCommonUI");

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bg.Text = LocalizedUtils.StringForKey("任务贡献排名");
        EventRow.Fill(viewNode.list, [.. educationData.bwhdData!.taskList.OfType<BWHDTaskData>().SelectMany(RowsOf)]);
        viewNode.Height -= viewNode.list.SpareHeight();
        Scope.OnRunEnd(educationData, educationData.bwhdData, CloseBtnEvent);
    }

    private IEnumerable<EventRow> RowsOf(BWHDTaskData task)
    {
        yield return EventRow.Heading(LocalizedUtils.Format("{0}贡献榜", LocalizedUtils.StringForKey(task.config.list[0].name)), isOnPaper: true);
        // Covers both a task without an answer yet, whose model is null, and an answer without
        // users: the heading is then followed by one placeholder row.
        if (task.model is not { Users.Count: > 0 } shared)
        {
            yield return new EventRow(RankEmptyCellNode.URL, static _ => { });
            yield break;
        }

        foreach (var user in shared.Users)
            yield return EventRow.Of<RankCellNode>(RankCellNode.URL, row => Show(row, user));
    }

    private void Show(RankCellNode row, PackGetBWHDUserModel user)
    {
        row.reload(educationData, new RankGetUserModel
        {
            UserId = user.UserId, UserName = user.UserName, UserAvatarId = user.UserAvatarId, TitleId = user.TitleId,
            TitleTargetTime = user.TitleTargetTime, Data = new RankGetUserDataModel { No = user.No, Count = user.Count },
        }, inRank1: true);
        // The count may be a fraction, and the format rounds it: 23.33 is shown as 23.
        row.scoreLabel.Text = LocalizedUtils.Format("{0:0}次", user.Count);
        row.Touchable = false; // the answer has no player's card to open
    }
}
