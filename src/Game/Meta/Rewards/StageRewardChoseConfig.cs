namespace Game.Meta.Rewards;

/// <summary>A question that the player answers before he gets a stage reward.</summary>
// TODO: stage rewards - reading them
public sealed class StageRewardChoseConfig
{
    public string desc { get; init; } = "";

    public List<StageRewardOption> optionList { get; init; } = [];
}
