/*
 * Draws a house's part levels as a bar with chests placed at the levels that earn them. reload
 * rebuilds the chests for a house and must come first; reloadView then only refreshes values, the
 * next reward and the chests' states.
 */
using EducationUI;

namespace TourUI;

/// <summary>The progress of the house, with its chests.</summary>
public partial class HouseProgressBar
{
    private HouseData houseData = null!;

    public List<HouseStageChestNode> stageChestList { get; } = [];

    public void reload(EducationNode educationNode, HouseData houseData)
    {
        this.houseData = houseData;
        stageChestList.ForEach(static chest => chest.Dispose());
        stageChestList.Clear();
        foreach (var stage in houseData.stageList)
        {
            var chest = (HouseStageChestNode)AddChild(HouseStageChestNode.CreateInstance()!);
            chest.SetPivot(0.5f, 0.5f, asAnchor: true);
            // The cast prevents integer division, which would put every chest below the full level
            // at the left end. Level 6 of 20 lands at 30% of the width.
            chest.Position = bg.Position + bg.Size * new Vector2((float)stage.config.level / houseData.totalPartLevel, 0.5f);
            chest.reload(educationNode, houseData, stage);
            stageChestList.Add(chest);
        }

        reloadView();
    }

    public void reloadView()
    {
        (Max, Value) = (houseData.totalPartLevel, houseData.currentPartLevel);
        // Null means that no further chest is due, which hides both label and list. Otherwise the
        // label shows the gap: a chest at 6 with level 4 reached says 2.
        var next = houseData.getNextStageReward();
        nextRewardLabel.Visible = nextRewardList.Visible = next != null;
        if (next != null)
        {
            nextRewardLabel.Text = LocalizedUtils.Format("再修炼{0}级可得:", next.config.level - houseData.currentPartLevel);
            nextRewardList.Fill(next.config.reward.rewardList, (HousePrizeNode prize, SimpleRewardConfig one) =>
            {
                prize.item.reload(one);
                prize.item.showInfoBtn.SelectedIndex = 0; // too small here to be read or tapped
                prize.countLabel.Text = ObjectConvert.toMPString(one.count);
            });
        }

        stageChestList.ForEach(static chest => chest.reloadView());
    }
}
