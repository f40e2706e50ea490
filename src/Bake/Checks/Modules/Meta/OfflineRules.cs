/*
 * Checks that the keys of an offline reward rate are known in object.config.
 */
namespace Bake.Checks;

/// <summary>Offline rewards.</summary>
internal sealed class OfflineRules : ContentRules
{
    protected override void Check()
    {
        Link("offline.config.*.rewardRate.?", "object.config.*.key");
    }
}
