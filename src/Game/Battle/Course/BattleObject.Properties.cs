namespace Game.Battle;

/// <summary>Values of the whole battle to which skills and foes contribute, such as the damage of all foes.</summary>
public sealed partial class BattleObject
{
    private readonly PropertyTable properties = new();

    public double foeNormalAttackRate => getProperty(BattleProperty.FoeNormalAttackRate);

    public double bossNormalAttackRate => getProperty(BattleProperty.BossNormalAttackRate);

    public double getProperty(string property) => properties.Get(property);

    public float getFloatProperty(string property) => (float)getProperty(property);

    public void setPropertyBaseValue(string property, double baseValue = 0) => properties.SetBase(property, baseValue);

    /// <inheritdoc cref="PropertyTable.Set"/>
    public void setPropertyValue(string property, string key, double value, bool byAdd = false) =>
        properties.Set(property, key, value, byAdd);

    public void removeProperty(string property, string key) => properties.Remove(property, key);

    private void initProperty() => properties.Start(static config => config.inBattle);

    private void stopProperty() => properties.Clear();
}
