using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>Rewards for reaching totals: first those that are given once, then a list that repeats without end.</summary>
public abstract class MilestoneTable : NSConfigObject
{
    public IReadOnlyList<MilestoneConfig> singles { get; private set; } = [];

    public IReadOnlyList<MilestoneConfig> repeats { get; private set; } = [];

    protected void Reload<T>(RepeatedField<T> singles, RepeatedField<T> repeats) where T : MilestoneConfig
    {
        singles.Reload(static (place, item) => item.reload(place));
        repeats.Reload(static (place, item) => item.reload(place));
        (this.singles, this.repeats) = ([.. singles], [.. repeats]);
        if (this.repeats is [] or [.., { requireCount: <= 0 }])
            Log.Error($"{GetType().Name}: the row that repeats must lead on.");
    }
}

/// <summary>A reward for reaching a total.</summary>
public abstract class MilestoneConfig : NSConfigObject
{
    public interface IFields
    {
        int RequireCount { get; }
    }

    /// <summary>
    /// For a milestone that is given once, its total. For one that repeats, its distance from the start of each pass.
    /// </summary>
    public int requireCount => ((IFields)this).RequireCount;

    public SimpleRewardListConfig reward { get; protected set; } = [];

    public abstract void reload(int id);

    public RuntimeCompletionReward makeSingleReward() => new(this, requireCount, isRepeat: false);

    public RuntimeCompletionReward makeRepeatableReward(int requireCountStart) =>
        new(this, requireCountStart + requireCount, isRepeat: true);
}
