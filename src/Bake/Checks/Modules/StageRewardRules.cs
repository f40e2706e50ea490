namespace Bake.Checks;

/// <summary>What a first clearing pays.</summary>
internal sealed class StageRewardRules : ContentRules
{
    protected override void Check()
    {
        Link("stageReward.config.*.reward.?", "object.config.*.key");
    }
}
