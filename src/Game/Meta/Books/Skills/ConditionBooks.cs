/*
 * Nearly all classes here are pure settings: each passes its base a property name from
 * BattleProperty, in some cases a skeleton from BookAura, and the BookValue to read. The base
 * class supplies the condition, so choosing another base changes when the bonus holds, and
 * changing the arguments alters only what is raised, shown or read. BookWarningPlusSkill differs,
 * as it also sets a second bonus that doesn't wait for the condition.
 */
using static Game.Battle.BattleProperty;

namespace Game.Battle;

// Books that raise one property while a condition holds.

public sealed class BookSkill3() : BookWarningPropertySkill(SkillDamageRate, BookAura.Art);
public sealed class BookSkill10() : BookWarningPropertySkill(HitFlyDamage);
public sealed class BookSkill27() : BookWarningPropertySkill(AttackRate, BookAura.Might);
public sealed class BookSkill60() : BookWarningPropertySkill(DamageReduce, BookAura.Might);
public sealed class BookSkill134() : BookWarningPropertySkill(AttackRate, BookAura.Might);
/// <summary>
/// Reads finalMul, where its neighbours leave the choice of number to the base class.
/// </summary>
public sealed class BookSkill146() : BookWarningPropertySkill(CritDamageRate, BookAura.Keen, BookValue.Mul);
public sealed class BookSkill147() : BookWarningPropertySkill(SkillDamageRate, BookAura.Art);
/// <summary>
/// The bonus is a number of foes rather than a rate, so it reads finalCount. Naming the argument
/// skips the aura, which stays null.
/// </summary>
public sealed class BookSkill167() : BookWarningPropertySkill(HitFlyCount, value: BookValue.Count);
public sealed class BookSkill169() : BookWarningPropertySkill(AttackRate, BookAura.Might);
public sealed class BookSkill201() : BookWarningPropertySkill(IndependentAttackRate);
public sealed class BookSkill213() : BookWarningPropertySkill(IndependentSignExtraRate);
public sealed class BookSkill231() : BookWarningPropertySkill(IndependentStickDamageRate);

public sealed class BookSkill12() : BookFullHealthSkill(NormalDamageRate, BookAura.Might);
public sealed class BookSkill40() : BookFullHealthSkill(AttackRate, BookAura.Might);
public sealed class BookSkill205() : BookFullHealthSkill(IndependentAttackRate);

public sealed class BookSkill38() : BookLowHealthSkill(AttackRate, BookAura.Might);
public sealed class BookSkill112() : BookLowHealthSkill(MinDodge, BookAura.Nimble);
public sealed class BookSkill175() : BookLowHealthSkill(ljSignCount, value: BookValue.Count);
public sealed class BookSkill202() : BookLowHealthSkill(IndependentAttackRate);
public sealed class BookSkill238() : BookLowHealthSkill(IndependentStickSkill3DamageRate);
public sealed class BookSkill241() : BookLowHealthSkill(IndependentAttackRate);

public sealed class BookSkill36() : BookAutoSkill(AttackRate);
public sealed class BookSkill111() : BookAutoSkill(Dodge, BookAura.Nimble);
public sealed class BookSkill133() : BookAutoSkill(AttackRate);
public sealed class BookSkill204() : BookAutoSkill(IndependentAttackRate);

public sealed class BookSkill52() : BookLowHealthSkill(DamageReduce, BookAura.Nimble)
{
    /// <summary>
    /// Replaces the inherited condition, so low health has to be tested again here. Low health
    /// outside a warning area gives false, and so does full health inside one.
    /// </summary>
    protected override bool? Condition => AtLowHealth && InWarningArea;
}

/// <summary>
/// Keeps the weapon rule of its base, while the two books below replace it with a test for one
/// weapon.
/// </summary>
public sealed class BookSkill207 : BookCappedDodgeSkill;

public sealed class BookSkill233 : BookCappedDodgeSkill
{
    protected override bool HoldsItsWeapon => hero.hasStick;
}

public sealed class BookSkill236 : BookCappedDodgeSkill
{
    protected override bool HoldsItsWeapon => hero.hasSword;
}

/// <summary>Raises one property in a warning area. Everywhere, it also raises <paramref name="always"/> by "arate".</summary>
public abstract class BookWarningPlusSkill(string held, string always, string? aura = null) : BookWarningPropertySkill(held, aura)
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // The bonus is set once at the start, and aRate doesn't grow with the book's level. The
        // suffix gives it a key other than the bare tag, which matters where both bonuses raise
        // the same property, as in BookSkill61.
        setProperty(always, BookConfig.aRate, tag + "property");
    }
}

public sealed class BookSkill61() : BookWarningPlusSkill(AttackRate, AttackRate, BookAura.Might);
public sealed class BookSkill63() : BookWarningPlusSkill(Skill1DamageRate, Skill1DamageRate);
public sealed class BookSkill66() : BookWarningPlusSkill(Skill2DamageRate, Skill2DamageRate);
public sealed class BookSkill68() : BookWarningPlusSkill(Skill3DamageRate, Skill3DamageRate);
/// <summary>
/// The only book of this group with two different properties: dodge in a warning area, attack
/// everywhere.
/// </summary>
public sealed class BookSkill113() : BookWarningPlusSkill(Dodge, AttackRate, BookAura.Nimble);
