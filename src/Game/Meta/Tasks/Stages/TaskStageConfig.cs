namespace Game.Meta;

/// <summary>A chest for a number of claimed tasks.</summary>
public sealed class TaskStageConfig : CountRewardConfig;
