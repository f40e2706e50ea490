/*
 * Feeds reported statistics to the current month's tasks and turns claimed tasks into points of
 * the pass. statJoahTask raises an event when a task is completed, but the points come only with
 * claimJoahTask. Payment gives the month's paid reward and then opens the paid track. Changes are
 * followed by saveJoah.
 */
namespace Game.State;

/// <summary>Counts the tasks of the monthly pass and turns them into points. Its rows are claimed by <c>ClaimOnTrack</c>.</summary>
partial class EducationData
{
    public event Action<JoahTaskData>? joahTaskCompleteEvent;

    public JoahDataRoot joahDataRoot => JoahDataHandler.Instance.dataRoot;

    public void saveJoah() => addCacheData(EduModule.Joah);

    public void addJoahCount(int count)
    {
        joahDataRoot.active.addCount(count);
        saveJoah();
    }

    public void claimJoahTask(JoahTaskData task)
    {
        if (!task.claim())
            return;

        // The points are read before checkNext, so they belong to the task just claimed even if
        // that call moves the chain on.
        addJoahCount(task.singleConfig.active);
        task.checkNext();
        // Counts this type again at once, as after the unlock, instead of waiting for the next
        // statistic.
        if (task.taskType == TaskType.XLD)
            statXLDByMax();
    }

    /// <returns>False while no month's pass is running.</returns>
    public bool paidJoah()
    {
        if (joahDataRoot.currData is not { } month)
            return false;

        claimReward(instantiateReward(month.config.paidReward), joahDataRoot.rewardChannel, temp: true);
        joahDataRoot.cycle.Buy(RewardTrack.Paid, orderId: -1);
        saveJoah();
        return true;
    }

    private void startJoah()
    {
        if (joahDataRoot == null)
            return; // the module is not listed

        Scope.Listen(this, it => it.statAction += statJoahTask);
        Scope.OnceUnlocked(unlockSystemDataRoot.joahData, () =>
        {
            // The unlock comes first because it begins the month; without a current month,
            // statJoahTask drops what is reported.
            joahDataRoot.unlock();
            saveJoah();
            statXLDByMax();
        });
    }

    private void statJoahTask(TaskParameters ps)
    {
        if (joahDataRoot.currData is not { } month)
            return;

        foreach (var task in month.taskList.Where(task => task.taskType == ps.type))
        {
            if (task.statCount(ps) == CalResult.Complete)
                joahTaskCompleteEvent?.Invoke(task);
            // Progress short of completion is saved too.
            saveJoah();
        }
    }
}
