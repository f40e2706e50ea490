namespace Bake.Checks;

/// <summary>What the time away pays.</summary>
internal sealed class OfflineRules : ContentRules
{
    protected override void Check()
    {
        Link("offline.config.*.rewardRate.?", "object.config.*.key");
    }
}
