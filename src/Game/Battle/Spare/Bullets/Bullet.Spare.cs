/*
 * Decides at which edges of the field a bullet counts as gone, and passes damage contacts on to
 * its damage object. Each axis switch feeds the checks for the named edges on its axis, so a
 * subclass that turns a switch off also silences those checks. Unless overridden, the handlers for
 * leaving the field delete the bullet.
 */
namespace Game.Battle;

partial class Bullet
{
    public static bool HeroSupportStack => false;

    public virtual bool checkOutSpaceX => true;

    public virtual bool checkOutSpaceY => true;

    /// <summary>Called when the bullet leaves the field at the left or right side.</summary>
    public virtual void contactSpaceXSucc() => deleteDirty();

    public virtual void contactSpaceYSucc() => deleteDirty();

    /// <summary>
    /// With checkOutSpaceY false the answer is false for any name, so a subclass need not override
    /// this as well.
    /// </summary>
    public virtual bool checkContactSpaceBottom(string spaceName) => checkOutSpaceY && spaceName == Lowercase.Bottom;

    public virtual bool checkContactSpaceLeft(string spaceName) => checkOutSpaceX && spaceName == Lowercase.Left;

    public virtual bool checkContactSpaceRight(string spaceName) => checkOutSpaceX && spaceName == Lowercase.Right;

    /// <summary>
    /// A contact that ignoreDamageContact accepts stops here, and the damage object does not see
    /// it.
    /// </summary>
    public virtual void presolveContactByDamageObject(Contact2D contact)
    {
        if (!ignoreDamageContact(contact))
            _damageObject.presolveContact(contact);
    }

    /// <summary>Adds a unit to those that touch the bullet.</summary>
    public void addContactUnit(Unit unit)
    {
        // A null, inactive or unassailable unit is left out. The search by unit keeps one entry
        // per unit, however often it touches the bullet.
        if (unit is { active: true, assailable: true } && !_damageObject.damageUnits.list.Exists(touched => touched.unit == unit))
            _damageObject.damageUnits.Add(new DamageUnitObject(unit));
    }
}

partial class FoeBombBullet
{
    public override bool checkOutSpaceX => false;

    public override bool checkOutSpaceY => false;
}

partial class FoeFallBullet
{
    public override bool checkOutSpaceX => false;
}

partial class FoeLunBullet
{
    public override bool checkOutSpaceY => false;
}

partial class FTHJBullet3
{
    // Half of the bullet's box lies outside the screen, which may be outside the field.
    public override bool checkOutSpaceX => false;

    public override bool checkOutSpaceY => false;
}

partial class HeroCircleSwordBullet
{
    public override bool checkOutSpaceX => false;

    public override bool checkOutSpaceY => false;
}

partial class HeroCrossBullet
{
    public override bool checkOutSpaceY => false;

    /// <summary>
    /// Counts only while the bullet flies left: at 180 degrees Rightward is -1, so the left edge
    /// counts and the right one does not.
    /// </summary>
    public override bool checkContactSpaceLeft(string spaceName) => Rightward < 0 && base.checkContactSpaceLeft(spaceName);

    public override bool checkContactSpaceRight(string spaceName) => Rightward > 0 && base.checkContactSpaceRight(spaceName);
}

partial class HeroExplosiveBullet
{
    public override bool checkOutSpaceX => false;

    public override bool checkOutSpaceY => false;
}
