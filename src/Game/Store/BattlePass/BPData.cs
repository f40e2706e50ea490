namespace Game.Store;

/// <summary>The player's tasks and rewards of one season.</summary>
public sealed class BPData : TaskPassTable<BPConfig, BPRewardData, BPTaskData>;

public sealed class BPRewardData : TrackRow;
