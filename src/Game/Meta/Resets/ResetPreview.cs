namespace Game.Meta;

/// <summary>The reset of a player in the middle of the game, and the reset's card in each state.</summary>
public sealed class ResetPreview : PlayerPreview
{
    public ResetPreview() : base(SamplePlayer.Mid)
    {
        Open("the window", () => new ResetWindow());
        Step("the card during the cooldown", () =>
        {
            PopupManager.Instance.HideAllWindow();
            Main.uiNode.eduTab = EduTab.Training;
            Hub.resetData.startReset();
        });
        Step("without energy", () => Hub.costEnergy(Energy.Reset, Hub.totalEnergy(Energy.Reset), ""));
        Step("the rules", () => Tap(Main.uiNode.trainingNode.trainingNode.resetNode.infoBtn));
    }
}
