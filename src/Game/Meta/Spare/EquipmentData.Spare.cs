/*
 * Gives the lowest and highest attack, health and dodge by looking up each property's range in the
 * config's upgrade effects.
 */
namespace Game.Meta;

partial class EquipmentData
{
    // The range of each property for a new piece.
    public double maxAttack => Highest(BattleProperty.Attack);

    public double minAttack => Lowest(BattleProperty.Attack);

    public double maxHealth => Highest(BattleProperty.Health);

    public double minHealth => Lowest(BattleProperty.Health);

    public double maxDodge => Highest(BattleProperty.Dodge);

    public double minDodge => Lowest(BattleProperty.Dodge);

    /// <summary>
    /// A property without an entry in the effects gives 0 instead of an error.
    /// </summary>
    private double Highest(string key) =>
        config.upgradeEffect.effects.TryGetValue(key, out var range) ? config.upgradeEffect.getMaxEffect(1, range) : 0;

    private double Lowest(string key) =>
        config.upgradeEffect.effects.TryGetValue(key, out var range) ? config.upgradeEffect.getMinEffect(1, range) : 0;
}
