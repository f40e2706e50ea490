namespace Game.Meta;

/// <summary>A breakthrough of a player who has gone back to the first stage.</summary>
public sealed class BreakthroughPreview : PlayerPreview
{
    public BreakthroughPreview() : base(SamplePlayer.Mid)
    {
        Step("back at the first stage", () => DevSteps.GoToStage(1));
        Open("the upgrade", () => new BreakthroughUpgradeWindow());
        Open("before it", () => new BreakthroughPrepareWindow());
    }
}
