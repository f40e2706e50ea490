namespace Game.Events;

/// <summary>One lot, which is drawn at most once a day.</summary>
public sealed partial class KFQDRewardData : UnitSimpleData<KFQDRewardConfig>, IWeightObject
{
    [Saved("c")] public bool claim { get; private set; }

    public int weight => config.weight;

    public void claimReward() => claim = true;

    public void resetByDay() => claim = false;
}
