/*
 * Gives the foe its configured dodge rate, or 0 without a configuration, until the skill stops.
 */
namespace Game.Battle;

/// <summary>The foe avoids some of the hits.</summary>
public sealed class FoeDodgeSkill : FoeBaseSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        setProperty(BattleProperty.Dodge, enemyData.foeConfig.dodge?.rate ?? 0);
    }

    public override void stop(bool dispose)
    {
        // Must come before the base call, which sets enemy to null.
        setProperty(BattleProperty.Dodge, 0);
        base.stop(dispose);
    }
}
