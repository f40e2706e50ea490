/*
 * Unlocks all special tasks in one go and passes time updates on to them. updateValue registers
 * this object with Global for those updates, but they have no effect until unlock has set the
 * saved flag.
 */
namespace Game.Meta;

/// <summary>All special tasks. They are unlocked together.</summary>
public sealed partial class SpecTaskDataRoot : SimpleDataRoot<SpecTaskConfig, SpecTaskData, SpecTaskConfigRoot>, IUpdateTimeObject
{
    public event Action<SpecTaskDataRoot>? unlockAction;

    [Saved] public bool isUnlock { get; private set; }

    /// <returns>False if they were already unlocked.</returns>
    public bool unlock(int stage)
    {
        if (isUnlock)
            return false;

        isUnlock = true;
        foreach (var task in dataList)
            task.unlock(stage, force: false);
        unlockAction?.Invoke(this);
        return true;
    }

    /// <summary>
    /// Count rather than Any, because Any would stop at the first task that changed and leave the
    /// later ones without their update.
    /// </summary>
    public bool updateByNtpTime(int ntpTime) => isUnlock && dataList.Count(task => task.updateByNtpTime(ntpTime)) > 0;

    protected override void updateValue()
    {
        base.updateValue();
        Global.Instance.addUpdateTime(this, SpecTaskDataHandler.Instance);
    }
}
