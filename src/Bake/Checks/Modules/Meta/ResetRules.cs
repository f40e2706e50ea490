namespace Bake.Checks;

/// <summary>Every reset needs a cooldown and a place in the sequence of rewards. Some tea break must lead to the offer of a pack.</summary>
internal sealed class ResetRules : ContentRules
{
    protected override void Check()
    {
        Need("reset.refreshTime.0");
        Need("reset.rewardSeq.0");
        Need("reset.viewAdsCount.0");
        Link("reset.rewardSeq.*", "reset.reward1");
    }
}
