/*
 * Binds each book to the cue that sets off its thunder palms and, for some, to the value it
 * scales; the firing itself is inherited. Only the last book adds behaviour, a condition on its
 * cue and a damage bonus.
 */
namespace Game.Battle;

// Books that fire thunder palms.

public class BookSkill79() : BookTLZSkill(BookCue.CountedAttacks);
public sealed class BookSkill80() : BookTLZSkill(BookCue.Skill1);
public sealed class BookSkill81() : BookTLZSkill(BookCue.Skill2);
public sealed class BookSkill82() : BookTLZSkill(BookCue.Skill3);
public sealed class BookSkill103() : BookTLZSkill(BookCue.CountedAttacks, BookValue.FromACount);
public sealed class BookSkill104() : BookTLZSkill(BookCue.Skill1, BookValue.FromACount);
public sealed class BookSkill105() : BookTLZSkill(BookCue.Skill2, BookValue.FromACount);
public sealed class BookSkill106() : BookTLZSkill(BookCue.Skill3, BookValue.FromACount);
/// <summary>
/// Shares the behaviour of BookSkill79, so a change there alters this book too.
/// </summary>
public sealed class BookSkill172 : BookSkill79;

public sealed class BookSkill91() : BookWarningTLZSkill(BookCue.CountedAttacks);
public sealed class BookSkill92() : BookWarningTLZSkill(BookCue.Skill1);
public sealed class BookSkill93() : BookWarningTLZSkill(BookCue.Skill2);
public sealed class BookSkill94() : BookWarningTLZSkill(BookCue.Skill3);

/// <summary>Counts only attacks at full health. Also raises the damage of all thunder palms.</summary>
public sealed class BookSkill142() : BookTLZSkill(BookCue.CountedAttacks)
{
    protected override bool HearsCue => AtFullHealth;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // Set once at the start and not tied to HearsCue, so the bonus doesn't depend on the hero
        // being at full health.
        setProperty(BattleProperty.tlzDamageRate, BookConfig.aRate1);
    }
}
