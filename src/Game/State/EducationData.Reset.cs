using Game.Meta.Rewards;

namespace Game.State;

/// <summary>The hero begins anew, for a reward.</summary>
// TODO: new beginnings - the reward and the time until the next one
public partial class EducationData
{
    public event Action? resetBeginEvent;

    public event Action? resetEndEvent;

    /// <summary>How often he has begun anew.</summary>
    public int resetCount { get; private set; }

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
        resetCount++;
        resetEndEvent?.Invoke();
    }
}
