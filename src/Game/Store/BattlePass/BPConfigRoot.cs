namespace Game.Store;

/// <summary>The battle pass: tasks of a season give points, which unlock the rewards of a free and a paid track.</summary>
public sealed partial class BPConfigRoot : PassConfigRoot<BPConfig>
{
    public static RewardChannel rewardChannel => new(RewardChannel.BattlePass);

    /// <summary>The schedule in open.json whose periods are the seasons.</summary>
    [Read] public int open { get; private set; }
}

/// <summary>The tasks and rewards of one season.</summary>
public partial class BPConfig : TrackTableConfig
{
    [Read("task")] public Dictionary<int, HDTaskConfig> tasks { get; private set; } = [];

    protected virtual void ReportNoTasks() => Log.Error("BattlePass任务内容丢失，请尝试生成BattlePass配置（Tools -> CSV转json -> 圣火令配置");

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        if (tasks.Count == 0)
            ReportNoTasks();
    }
}
