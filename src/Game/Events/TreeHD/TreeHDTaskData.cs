namespace Game.Events;

/// <summary>A task for the tree. A daily one starts over only on the first days of a run.</summary>
public sealed class TreeHDTaskData : ChainedTask
{
    protected override void startEvent()
    {
        var day = 1;
        if (Owner is TreeHDData tree) // the owner is set after loading
        {
            day = tree.DayOfRun;
            if (day > tree.config.hdDay)
            {
                timeResetCount = day;
                return;
            }
        }

        base.startEvent();
        timeResetCount = day;
    }
}

public enum TreeHDStageDataStatus
{
    None = 0, Unlock = 1, Claimed = 2,
}

/// <summary>The reward for picking a number of trees bare: whether it is earned, and whether it is claimed.</summary>
public sealed class TreeHDStageData : SimpleStatusData<TreeHDStageConfig, TreeHDStageDataStatus>, IGoal
{
    public event Action<TreeHDStageData>? unlockAction, claimAction;

    public bool IsReady => status == TreeHDStageDataStatus.Unlock;

    public SimpleRewardListConfig Reward => config.reward;

    protected override string StatusKey => "s";

    public bool unlock(int finishCount) =>
        config.count <= finishCount && Move(TreeHDStageDataStatus.None, TreeHDStageDataStatus.Unlock, unlockAction);

    public bool claim() => Move(TreeHDStageDataStatus.Unlock, TreeHDStageDataStatus.Claimed, claimAction);
}
