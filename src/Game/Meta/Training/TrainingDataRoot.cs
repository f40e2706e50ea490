namespace Game.Meta;

/// <summary>The player's training. The sum of its levels passes thresholds, each of which earns a point of Focus.</summary>
public sealed partial class TrainingDataRoot : UnitData<TrainingConfigRoot>
{
    /// <summary>Raised when a threshold is reached.</summary>
    public event Action? upgradeTrainingLevelEvent;

    /// <summary>Raised when a level was counted.</summary>
    public event Action? upgradeAction;

    public override UnitValueType[] types => TrainingConfigRoot.Types;

    public List<TrainingData> dataList { get; private set; } = [];

    public TrainingData attackData => (TrainingData)values[UnitValueType.Attack];

    public TrainingData healthData => (TrainingData)values[UnitValueType.Health];

    /// <summary>The sum of all levels.</summary>
    public int currTrainCount { get; private set; }

    public int prevTrainCount { get; private set; }

    public int nextTrainCount { get; private set; }

    /// <summary>Whether training still earns Focus. If not, levels aren't counted.</summary>
    public bool canUpgradeTrainingLevel { get; set; } = true;

    /// <summary>The thresholds below and above a sum of levels. They are equal if there is no further one.</summary>
    public void getTrainingCount(int count, out int prev, out int next)
    {
        prev = next = 0;
        foreach (var step in config.levelForBook)
        {
            (prev, next) = (next, next + step);
            if (count < next)
                return;
        }

        var last = next - prev;
        if (last <= 0)
            return;

        prev = next + (count - next) / last * last;
        next = prev + last;
    }

    public void refreshTrainingCount()
    {
        getTrainingCount(currTrainCount, out var prev, out var next);
        (prevTrainCount, nextTrainCount) = (prev, next);
    }

    public void reset()
    {
        foreach (var training in dataList)
            training.upgradeLevel(0, replace: true);
        currTrainCount = 0;
        refreshTrainingCount();
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var training in dataList)
            training.upgradeEvent -= Count;
        dataList = [.. values.Values.Cast<TrainingData>()];
        foreach (var training in dataList)
            training.upgradeEvent += Count;
        currTrainCount = dataList.Sum(static training => training.level);
        refreshTrainingCount();
    }

    private void Count(int gained)
    {
        if (!canUpgradeTrainingLevel)
            return;

        currTrainCount += gained;
        if (currTrainCount >= nextTrainCount && nextTrainCount > prevTrainCount)
        {
            upgradeTrainingLevelEvent?.Invoke();
            refreshTrainingCount();
        }

        upgradeAction?.Invoke();
    }
}
