/*
 * Runs one pass cycle per calendar month. The unlock begins the first, and the time updates
 * registered in updateValue begin the next when targetTime is reached. Both paths use setNextJoah,
 * which sets the new target and picks the month's table.
 */
namespace Game.Events;

/// <summary>The player's monthly pass. Each calendar month starts unpaid and at level 0.</summary>
public sealed class JoahDataRoot : PassDataRoot<BPConfig, TrackRow, JoahData, JoahConfigRoot, JoahCycleData, BPActiveData>, IUpdateTimeObject
{
    public override int TrackCount => 2;

    public override RewardChannel rewardChannel => new(RewardChannel.Joah);

    public override string module => EduModule.Joah;

    public void unlock()
    {
        // A repeated call must not begin the running month again.
        if (isUnlock)
            return;

        isUnlock = true;
        setNextJoah();
    }

    public bool updateByNtpTime(int ntpTime)
    {
        // A time equal to targetTime already counts as the new month; true is returned only when a
        // cycle was begun.
        if (!isUnlock || ntpTime < cycle.targetTime)
            return false;

        setNextJoah();
        return true;
    }

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, JoahDataHandler.Instance);
    }

    private void setNextJoah()
    {
        // Without a new target, the following time updates would begin the cycle again and again.
        cycle.AimAtNextMonth();
        BeginCycle(cycle.getJoahId(), "setNextJoah:{0} not found");
    }
}

public sealed class JoahConfigRoot : PassConfigRoot<BPConfig>;

public sealed class JoahData : TaskPassTable<BPConfig, TrackRow, JoahTaskData>;

public sealed class JoahCycleData : PassCycleData
{
    public int getJoahId() => TableOfMonth();

    public void AimAtNextMonth()
    {
        // The timer only works out the target time and is not kept.
        var timer = new UpdateTimeObject { type = UpdateTimeType.Month };
        timer.start(invoke: false);
        targetTime = timer.targetTime;
    }
}
