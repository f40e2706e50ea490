/*
 * Gives hero skills direct damage, contact damage and a stick bullet aimed at the farthest foe.
 */
namespace Game.Battle;

partial class HeroBaseSkill
{
    public void changeHealthWithTarget(Foe target, double attackRate)
    {
        var parameters = getHurtParameters();
        parameters.triggerNegative = false;
        parameters.targetUnit = target;
        // Damage is a negative change: a real attack of 200 at a rate of 1.5 gives -300.
        parameters.change = -heroData.realAttack * attackRate;
        parameters.hurt();
    }

    /// <summary>Calls <see cref="beginContact"/> for every unit that touches the hero.</summary>
    public virtual void triggerDamage()
    {
        // Loops over a copy, because beginContact may kill or move units and so change the set of
        // contacts.
        foreach (var touched in hero.contactUnits.ToArray())
        {
            if (touched.assailable)
                beginContact(touched);
        }
    }

    public virtual void beginContact(Unit unit) { }

    public void createStickBulletByFarestTarget(BulletConfig con) => SendStick(con, hero.findFarestTarget(Anybody)?.bodyCenter);
}
