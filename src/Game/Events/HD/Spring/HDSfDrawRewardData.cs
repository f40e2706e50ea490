namespace Game.Events;

public enum HDSfDrawRewardStatus
{
    Locked = 0, Unlocked = 1,
}

/// <summary>A cracker: its reward, and the word that this run has put into it.</summary>
public sealed class HDSfDrawRewardData : UnitSimpleData<HDSfDrawRewardConfig>, IHDDrawRewardData, IWeightObject
{
    public event Action? statusChangeEvent;

    public HDContentData parent { get; internal set; } = null!;

    public SimpleRewardListConfig reward => config.reward;

    public int wordId { get; private set; } = IC.NotFound;

    public HDSfWordConfig? wordConfig => parent.config.sfWord.GetValueOrDefault(wordId);

    public int weight { get; private set; } = 1;

    /// <summary>The saying in which the cracker lit a word.</summary>
    public HDSfPhaseData? phaseData { get; internal set; }

    public bool isDrawn => status != HDSfDrawRewardStatus.Locked;

    /// <summary>Locked while it is in the pool.</summary>
    public HDSfDrawRewardStatus status => parent.sfRewardPool.Contains(this) ? HDSfDrawRewardStatus.Locked : HDSfDrawRewardStatus.Unlocked;

    public void setWord(int wordId, int weight) => (this.wordId, this.weight) = (wordId, weight);

    public void reset() => setWord(IC.NotFound, 1);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("w", wordId);
        cacheData.setInt("e", weight);
        return base.toCacheData();
    }

    internal void TellDrawn() => statusChangeEvent?.Invoke();

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        setWord(parameters.intValue("w"), parameters.intValue("e", 1));
    }
}
