using EducationUI;

namespace TourUI;

/// <summary>A chest on the bar. It pays automatically; a tap only shows its contents.</summary>
public partial class HouseStageChestNode
{
    private HouseData houseData = null!;
    private HouseStageData stage = null!;

    protected override void OnCreated() => Clicked.Add(() =>
    {
        maskPage.SelectedIndex = 1 - maskPage.SelectedIndex;
        Parent!.AddChild(this); // on top of the other chests
    });

    public void reload(EducationNode educationNode, HouseData houseData, HouseStageData stage)
    {
        (this.houseData, this.stage) = (houseData, stage);
        rewardNode.reload(educationNode, stage.config.reward);
    }

    public void reloadView()
    {
        status.SelectedIndex = houseData.currentPartLevel >= stage.config.level ? 1 : 0;
        countLabel.Text = $"{stage.config.level}";
    }
}
