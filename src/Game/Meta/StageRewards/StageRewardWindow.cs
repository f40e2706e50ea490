using EducationUI;

namespace Game.Meta;

/// <summary>All bosses with stage rewards. Opens at the next one that the player has to defeat.</summary>
public sealed class StageRewardWindow : BattleWindow<StageRewardMainNode, StageRewardNode>
{
    /// <summary>The tip looks for rewards from this distance above the list's lower edge on, in pixels.</summary>
    private const float LookAhead = 600;

    private static readonly int[] ImportantStages = [100, 250, 400];

    private List<StageRewardData> stageRewardData = [];
    private List<StageRewardData> importantRewardList = [];
    private VirtualGListObj vList = null!;

    /// <summary>The index of the first unclaimed row; -1 if there is none.</summary>
    private int nextIndex;

    protected override void OnInit()
    {
        base.OnInit();
        stageRewardData = educationData.getStageRewardList(true);
        importantRewardList = stageRewardData.FindAll(static one => !one.claimed && ImportantStages.Contains(one.config.stageId));
        nextIndex = stageRewardData.FindIndex(static one => !one.claimed);

        var chapter = educationData.chapterData!;
        viewNode.passed.SelectedIndex = chapter.passed;
        viewNode.vipDescLabel.Text = LocalizedUtils.Format("已通过最高关卡{0}关，请期待后续更新。", (long)chapter.con.stageLimit + 1);
        vList = new VirtualGListObj(viewNode.list) { itemRenderer = ShowRow };
        vList.numItems = stageRewardData.Count;
        if (nextIndex != -1)
            vList.scrollToCenter(nextIndex, false);
        vList.onScroll.Add(ShowTip);
        ShowTip();
    }

    private void ShowRow(int index, UIObject item)
    {
        var row = (StageRewardCellNode)item;
        row.reload(educationNode, stageRewardData[index]);
        if (index == nextIndex)
            row.status.SelectedPage = "current";
    }

    private void ShowTip()
    {
        var edge = vList.height + vList.scrollPane.PosY - LookAhead;
        var row = vList.itemInfos.FindIndex(info => info.y > edge);
        viewNode.tipLabel.reload(row < 0 ? null : importantRewardList.Find(one => one.id > stageRewardData[row].id)?.config);
    }
}
