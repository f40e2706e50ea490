namespace Game.Social;

/// <summary>The notice on the main screen after a contribution to a clan task.</summary>
public sealed class ClanContributionPreview : PlayerPreview
{
    public ClanContributionPreview() : base(SamplePlayer.Mid)
    {
        Expect("windows may come up", () => Main.canPopup);
        Step("he fights twice in the arena", () =>
        {
            Hub.TakeClan(ClanSample.Pretend(SamplePlayer.Mid, Hub));
            Hub.statPVP(new TaskParameters(2));
        });
        Expect("he is thanked", () => UIRoot.Instance.TopWindow is RewardWindow);
    }
}
