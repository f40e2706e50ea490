namespace Bake.Checks;

/// <summary>The treasure hub leads to open bonuses, and its row of rewards can go on for ever.</summary>
internal sealed class TreasureHubRules : ContentRules
{
    protected override void Check()
    {
        Link("treasureHub.treasureEntryConfigs.*.unlockSystemId", "unlockSystem.config");
        Link("treasureHub.treasureEntryConfigs.*.openId", "open.config");
        Link("treasureHub.shopProductIds.*", "shopProduct.config");
        Need("treasureHub.accumulatedRewardConfig.cycleInterval", "treasureHub.accumulatedRewardConfig.accRewardConfigs.*.reward");
    }
}
