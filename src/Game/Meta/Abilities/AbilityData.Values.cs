namespace Game.Meta;

public sealed partial class AbilityData
{
    /// <summary>Gets the key of the number to which somebody adds something else now.</summary>
    public event Action<AbilityData, string>? propertyChangeEvent;

    protected override UnitValueData Effect => upgradeData.effectData!;

    /// <summary>At the first level all of it is new.</summary>
    public double getUnlockOffsetValue(string key) => level == upgradeData.effectConfig.level ? getValue(key) : getOffsetValue(key);

    protected override void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
