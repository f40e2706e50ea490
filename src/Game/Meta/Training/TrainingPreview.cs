namespace Game.Meta;

/// <summary>The training tab of a player in the middle of the game.</summary>
public sealed class TrainingPreview : PlayerPreview
{
    public TrainingPreview() : base(SamplePlayer.Mid)
    {
        Step("the training page", () => Main.uiNode.eduTab = EduTab.Training);
        Step("attack at its cap, and no gold for health", () =>
        {
            Hub.upgradeTraining(Hub.trainingDataRoot.attackData, int.MaxValue, replace: true);
            Hub.costGold(Hub.totalShowGold);
            Main.uiNode.eduTab = EduTab.None;
            Main.uiNode.eduTab = EduTab.Training;
        });
        Step("the book page", () => Main.uiNode.trainingNode.tab.SelectedPage = "book");
    }
}
