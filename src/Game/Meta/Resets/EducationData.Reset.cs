namespace Game.State;

/// <summary>The hero begins anew, for a reward.</summary>
// TODO: new beginnings - the reward and the time until the next one
public partial class EducationData
{
    /// <summary>From which stage on a new beginning gives how much inner force.</summary>
    public static readonly List<object?> InternalForceRewards =
    [
        .. new[] { (0, 30), (500, 40), (1000, 100), (2000, 220), (3000, 280), (4000, 420), (5000, 660), (6000, 800) }
            .Select(static band => new Dictionary<string, object?> { ["lv"] = band.Item1, ["cnt"] = band.Item2 }),
    ];

    public static readonly LevelCountListObject InternalForceRewardsObj = new(InternalForceRewards);

    public event Action? resetBeginEvent;

    public event Action? resetEndEvent;

    /// <summary>How often he has begun anew.</summary>
    public int resetCount => resetData.count;

    public ResetData resetData => ResetDataHandler.Instance.dataRoot;

    /// <summary>The stage at which he gave up his way.</summary>
    public int resetStage { get; private set; }

    public SimpleRewardListConfig lastResetReward { get; private set; } = new();

    public void reset(int stage)
    {
        resetStage = stage;
        resetBeginEvent?.Invoke();
    }

    public int getResetTargetStage(int stage) => 0;

    public void onResetEnd()
    {
        resetData.addCount(1);
        saveReset();
        resetEndEvent?.Invoke();
    }

    public void saveReset() => addCacheData("reset");
}
