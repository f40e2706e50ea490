/*
 * Gives particular foes their own explosion types on top of GroundBombBullet, which does the
 * shared work. Some variants pass their damage through ByHealth, one fits its figure to its size,
 * and one chooses between damage and a stun.
 */
namespace Game.Battle;

// The explosions of particular foes. They differ in their data rows.

public class Foe10BombBullet : GroundBombBullet;

public class Foe10BombBullet1 : Foe10BombBullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

public class Foe11BombBullet : GroundBombBullet
{
    private const float DrawnWidth = 6;

    protected override void popNode()
    {
        base.popNode();
        // A size of 3 draws the figure at half scale.
        sa?.scale = size.X / DrawnWidth;
    }
}

public class Foe11BombBullet1 : Foe11BombBullet
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));
}

public class Foe64BombBullet : GroundBombBullet;

public class Foe70BombBullet : GroundBombBullet;

public class Foe99BombBullet : GroundBombBullet;

/// <summary>Also hurts foes. The hero is only stunned.</summary>
public class Foe8BombBullet : GroundBombBullet
{
    public override UnitLayer originLayer => UnitLayer.Bullet;

    public override void triggerTargetDamage(Unit unit)
    {
        // The group counts as well as the type: a Foe in the hero's group is not damaged but takes
        // the stun branch. Units of other groups are left alone.
        if (unit is Foe { group: UnitGroup.Foe })
            base.triggerTargetDamage(unit);
        else if (unit.group == UnitGroup.Hero && checkTriggerTargetDamage(unit))
            triggerTargetStun(unit);
    }
}
