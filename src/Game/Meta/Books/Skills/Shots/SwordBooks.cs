/*
 * Binds books to the cues that set off their falling swords, with the inherited skill doing the
 * firing. The plain books only choose a cue, a value and whether chance decides. The later ones
 * step in at different points: they hold the cue back until a flag is set, start the burst from
 * wave events, or replace the bullet. Flags set by one event are cleared when the swords are set
 * off, so one dodge or wave start pays for one answer.
 */
namespace Game.Battle;

// Books that fire falling swords.

public sealed class BookSkill83() : BookLJSkill(BookCue.CountedAttacks);
public sealed class BookSkill84() : BookLJSkill(BookCue.Skill1);
public sealed class BookSkill85() : BookLJSkill(BookCue.Skill2);
public sealed class BookSkill86() : BookLJSkill(BookCue.Skill3);
public sealed class BookSkill107() : BookLJSkill(BookCue.CountedAttacks, BookValue.FromACount1);
public sealed class BookSkill108() : BookLJSkill(BookCue.Skill1, BookValue.FromACount1);
public sealed class BookSkill109() : BookLJSkill(BookCue.Skill2, BookValue.FromACount1);
public sealed class BookSkill110() : BookLJSkill(BookCue.Skill3, BookValue.FromACount1);
public sealed class BookSkill143() : BookLJSkill(BookCue.Attack, byChance: true);
public sealed class BookSkill148() : BookLJSkill(BookCue.Hurt);
public sealed class BookSkill149() : BookLJSkill(BookCue.NormalCritical, byChance: true);
public sealed class BookSkill152() : BookLJSkill(BookCue.Launch, byChance: true);
public sealed class BookSkill153() : BookLJSkill(BookCue.AnySkill);

public sealed class BookSkill95() : BookWarningLJSkill(BookCue.CountedAttacks);
public sealed class BookSkill96() : BookWarningLJSkill(BookCue.Skill1);
public sealed class BookSkill97() : BookWarningLJSkill(BookCue.Skill2);
public sealed class BookSkill98() : BookWarningLJSkill(BookCue.Skill3);
public sealed class BookSkill150() : BookWarningLJSkill(BookCue.Attack, byChance: true);

/// <summary>Fires at the first attack after a dodge.</summary>
public sealed class BookSkill114() : BookLJSkill(BookCue.Attack)
{
    protected override bool HearsCue => isEffect;

    /// <summary>
    /// Uses |= so that a later event without a dodge can't disarm the skill. Several dodges before
    /// the next attack still arm it only once.
    /// </summary>
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) => isEffect |= ps.isDodging;

    protected override bool AnswerCue(Foe? foe)
    {
        // Cleared before the base answers, so the dodge is spent whatever the base returns.
        isEffect = false;
        ShowName();
        return base.AnswerCue(foe);
    }
}

/// <summary>The level raises the marks and not the swords. Also sets the least marks of any falling sword.</summary>
public sealed class BookSkill141() : BookLJSkill(BookCue.Dodge, BookValue.ACount)
{
    public override int swordCount => bookData.finalCount;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        setProperty(BattleProperty.minLjSignCount, BookConfig.aCount1);
    }
}

/// <summary>Fires when a wave's fighting begins.</summary>
public sealed class BookSkill151() : BookLJSkill(BookCue.None)
{
    public override void BattleObject_waveStartEvent() => isEffect = true;

    public override void BattleObject_waveStayEvent()
    {
        // Only the first stay event after a wave start fires; the flag is then down until the next
        // wave starts.
        if (isEffect)
            StartBurst(bookData.finalCount);
        isEffect = false;
    }
}

/// <summary>Uses a bullet of its own, to which bonuses for falling swords don't apply.</summary>
public sealed class BookSkill72() : BookWarningLJSkill(BookCue.Skill1)
{
    /// <summary>
    /// A cue that comes while the effect is still running is ignored.
    /// </summary>
    protected override bool HearsCue => base.HearsCue && skillStatus != BookSkillByMoreStatus.Effect;

    /// <summary>
    /// Replaces the inherited shot without calling the base. Damage rate and marks come straight
    /// from BookConfig, so they don't vary with bookData.
    /// </summary>
    public override void triggerEffect()
    {
        var shot = createBulletInstance(BookConfig.bullet!, NextPlace, BookConfig.aRate);
        shot.signCount = BookConfig.aCount;
        unitMgr.createHeroBullet(shot);
    }
}
