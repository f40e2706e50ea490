/*
 * Tracks one task through Unlock, Complete and Claim, and through its steps from period to period.
 * statCount adds progress and completes the task at the target, claim ends it for the period, and
 * reset opens it again, perhaps at the next step. Two counters run side by side: calObj counts
 * towards the current step's target, while condCount only decides whether reset moves on. Whatever
 * changes index must call LoadStep afterwards, because counter and description are built from the
 * current step.
 */
namespace Game.Meta;

/// <summary>The player's progress with one daily or weekly task.</summary>
public sealed partial class TaskData : StatusData<TaskConfig, TaskStatus>
{
    private DescObject descObj = null!;

    public event Action<TaskData>? statAction;

    public event Action<TaskData>? resetAction;

    public event Action<TaskData>? completeAction;

    public event Action<TaskData>? claimAction;

    /// <summary>"Daily" or "Week".</summary>
    public string taskCategory { get; set; } = "";

    /// <summary>The index of the current step.</summary>
    public int index { get; private set; }

    /// <summary>Progress towards the condition of the current step.</summary>
    [Saved] public double condCount { get; private set; }

    public CalObject calObj { get; } = new();

    /// <summary>The reward with the player's bonuses.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    public TaskSingleConfig singleConfig => config.list[index];

    public int taskType => singleConfig.type;

    public double count => calObj.count;

    public string desc => descObj.getResult();

    /// <returns>The result of <see cref="CalObject.statCount"/>; 0 if the task doesn't count this now.</returns>
    public CalResult statCount(TaskParameters ps)
    {
        if (status != TaskStatus.Unlock || ps.type != taskType)
            return CalResult.None;

        var answer = calObj.statCount(ps.cnt, 0);
        // Raised before complete, so listeners see the new count first and the change of status
        // second.
        statAction?.Invoke(this);
        if (answer == CalResult.Complete)
            complete();
        return answer;
    }

    public bool complete() => Move(TaskStatus.Unlock, TaskStatus.Complete, completeAction);

    public bool claim() => Move(TaskStatus.Complete, TaskStatus.Claim, claimAction);

    /// <summary>
    /// Adds to the condition's progress, whereas statConCountByMore keeps the highest value seen:
    /// from 5, a report of 3 gives 8 here but leaves 5 there.
    /// </summary>
    public bool statConCountByAdd(string type, double cnt) => SetCondCount(type, condCount + cnt);

    public bool statConCountByMore(string type, double cnt) => SetCondCount(type, Math.Max(condCount, cnt));

    /// <summary>Starts a new period. Moves on to the next step if the condition of the current one is met.</summary>
    public void reset()
    {
        // Without a condition the comparison is with null and so false, which keeps the task on
        // its step.
        if (config.list.Count > 1 && condCount >= singleConfig.condition?.count)
        {
            // The last step repeats: with three steps, index goes 0, 1, 2 and then stays at 2.
            // condCount starts again from zero even then.
            index = Math.Min(index + 1, config.list.Count - 1);
            condCount = 0;
        }

        status = TaskStatus.Unlock;
        LoadStep(0);
        resetAction?.Invoke(this);
    }

    public void updateReward(double rate, double count) => reward = config.reward.getByRate(rate, count);

    public override Dictionary<string, object?> toCacheData()
    {
        // These three have no Saved attribute, so they are written by hand, under the keys that
        // reloadDataByData reads.
        cacheData.setInt("status", (int)status);
        cacheData.setInt("index", index);
        cacheData.setDouble("count", count);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (TaskStatus)parameters.intValue("status");
        // Must precede LoadStep, which reads the step at this index. The list needs at least one
        // step, as Clamp throws if the upper bound is -1.
        index = Math.Clamp(parameters.intValue("index"), 0, config.list.Count - 1); // the list may have become shorter
        // Past Unlock the count is raised to at least the target: a finished task saved with 3
        // shows 5 if the target is now 5.
        LoadStep(Math.Max(parameters.doubleValue("count"), status > TaskStatus.Unlock ? singleConfig.count : 0));
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        (status, index) = (TaskStatus.Unlock, 0);
        LoadStep(0);
    }

    private void LoadStep(double progress)
    {
        calObj.reload(progress, singleConfig.count, 0, 0, Cal.Add);
        descObj = new DescObject(singleConfig.desc);
        descObj.add("[count]", () => StringConvert.colorString($"{singleConfig.count}", StringConvert.HighlightColor));
    }

    private bool SetCondCount(string type, double value)
    {
        // Progress of another type, or on a step without a condition, is refused with false and
        // changes nothing.
        if (singleConfig.condition?.type != type)
            return false;

        condCount = value;
        return true;
    }
}
