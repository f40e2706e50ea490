namespace Game.Meta;

public sealed partial class AbilityData
{
    /// <summary>Raised with the key of a value when others add more or less to it.</summary>
    public event Action<AbilityData, string>? propertyChangeEvent;

    protected override UnitValueData Effect => upgradeData.effectData!;

    /// <summary>What the next level adds; at the first level the whole value.</summary>
    public double getUnlockOffsetValue(string key) => level == upgradeData.effectConfig.level ? getValue(key) : getOffsetValue(key);

    protected override void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
