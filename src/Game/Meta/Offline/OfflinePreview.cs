/*
 * Scripts a walk through the window of offline gains for a mid-game sample player; the steps build
 * on each other, as the claim needs the five skipped hours.
 */
namespace Game.Meta;

/// <summary>The window of offline gains, empty and after five hours.</summary>
public sealed class OfflinePreview : PlayerPreview
{
    public OfflinePreview() : base(SamplePlayer.Mid)
    {
        Open("nothing yet", () => new OfflineRewardWindow());
        Step("five hours pass", () => DevSteps.Skip(TimeSpan.FromHours(5)));
        Open("after five hours", () => new OfflineRewardWindow());
        Step("the next rates", () => Tap(Top<OfflineRewardWindow>().viewNode.segRightArrow));
        Step("claim", () => Tap(Top<OfflineRewardWindow>().viewNode.btn));
    }
}
