/*
 * Fills the posters and moves the bar from the stage last shown to the best stage. The move runs
 * once on reload and again at each updateAction of the chapter data, and each time the best stage
 * is stored as the one shown.
 */
using EducationUI;

namespace BountyUI;

/// <summary>A poster for each of the bounty's three stage rewards, over a bar that follows the best stage.</summary>
public sealed partial class BountyStageNode
{
    private const float FillTime = 1.4f;

    /// <summary>Fill of the bar, from 0 to 1, at stage 0 and at the stage of each reward.</summary>
    private static readonly float[] barValueList = [0, 0.2f, 0.6f, 1];

    /// <summary>
    /// With rewards at stages 10, 20 and 40, stage 15 lies halfway between the second and third
    /// points, so the bar fills to 0.2 + 0.5 * 0.4 = 0.4.
    /// </summary>
    public static float BarValue(IEnumerable<int> rowStages, int stage)
    {
        int[] wayPointList = [0, .. rowStages];
        var next = Array.FindIndex(wayPointList, point => point > stage);
        // FindIndex gives -1 once the last reward's stage is reached, which means a full bar.
        if (next < 1 || next >= barValueList.Length)
            return 1;

        var share = (float)(stage - wayPointList[next - 1]) / (wayPointList[next] - wayPointList[next - 1]);
        return float.Lerp(barValueList[next - 1], barValueList[next], share);
    }

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        var (hub, rows) = (educationNode.mainData, educationNode.mainData.bountyDataRoot.dataList);
        BountyRewardNode[] rewardNodes = [poster1, poster2, poster3];
        foreach (var (poster, row) in rewardNodes.Zip(rows))
            poster.reload(educationNode, row);

        // Has to come before reloadStage, which overwrites curShowStage with the best stage and
        // would leave the bar nothing to move through.
        fill.Size = FillAt(hub.bountyDataRoot.curShowStage);
        Scope.Listen(hub.chapterData, it => it.updateAction += reloadStage);
        reloadStage();

        Vector2 FillAt(int stage) => new(maxBar.Width * BarValue(rows.Select(static row => row.config.stage), stage), maxBar.Height);

        void reloadStage()
        {
            desLabel.Text = LocalizedUtils.Format("最高打过第{0}关", hub.BountyStage);
            UIAction.createSequence(this).Append(UITweenConvert.resizeTo(fill, FillAt(hub.BountyStage), FillTime));
            hub.updateBountyStage();
        }
    }
}
