using EducationUI;

namespace Game.Meta;

/// <summary>The chiefs along the hero's way and what each of them gives. It opens at the next one.</summary>
public sealed class StageRewardWindow : BattleWindow<StageRewardMainNode, StageRewardNode>
{
    /// <summary>Rows this near to the lower edge count as still ahead.</summary>
    private const float LookAhead = 600;

    private static readonly int[] ImportantStages = [100, 250, 400];

    private List<StageRewardData> stageRewardData = [];
    private List<StageRewardData> importantRewardList = [];
    private VirtualGListObj vList = null!;

    /// <summary>The first row that he has not won; -1 when he has all.</summary>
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
