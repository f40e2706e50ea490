namespace Game.Battle;

/// <summary>Most books that shoot differ only in their <see cref="BookCue"/>, the event that triggers them.</summary>
public partial class BookSkill
{
    private int countedAttacks;

    protected virtual BookCue Cue => BookCue.None;

    /// <summary>Whether the skill reacts to its cue now. With a <c>Condition</c>, only while that holds.</summary>
    protected virtual bool HearsCue => isEffect || Condition == null;

    /// <param name="foe">The foe that the event was about; null for none.</param>
    /// <returns>False if the skill is busy: the counted attacks are then kept.</returns>
    protected virtual bool AnswerCue(Foe? foe) => true;

    private void ListenForCue()
    {
        if (Cue == BookCue.None)
            return;

        Scope.Listen(hero, it =>
        {
            it.heroOnAttackEvent += OnAttack;
            it.eSkillEffectEvent += (skill, done) => Hear(Cue == BookCue.AnySkill || (int)Cue == skill.skillOrder, done.enemy);
            it.hurtUnitEvent += hit =>
                Hear(Cue == BookCue.NormalCritical && hit.critical && IsNormalHit(hit), hit.targetUnit as Foe);
            it.hurtEvent += _ => Hear(Cue == BookCue.Hurt);
            it.triggerDodgeEvent += (hit, _) => Hear(Cue == BookCue.Dodge && hit.isDodging);
            it.triggerEnemyHitflyAction += done => Hear(Cue == BookCue.Launch && done.hitflyEnemys.Count > 0, done.enemy);
        });
    }

    private void OnAttack(Foe? foe)
    {
        Hear(Cue == BookCue.Attack, foe);
        if (Cue == BookCue.CountedAttacks && HearsCue && ++countedAttacks >= BookConfig.triggerCount && AnswerCue(foe))
            countedAttacks = 0;
    }

    private void Hear(bool isCue, Foe? foe = null)
    {
        if (isCue && HearsCue)
            AnswerCue(foe);
    }
}

public enum BookCue
{
    None,

    // The values 1 to 3 are weapon skills: the cue comes when the skill in that slot takes effect.
    Skill1 = 1,
    Skill2 = 2,
    Skill3 = 3,
    AnySkill,
    Attack,

    /// <summary>Every "triggerCount"-th normal attack that hits.</summary>
    CountedAttacks,
    NormalCritical,
    Hurt,
    Dodge,

    /// <summary>The hero throws at least one foe into the air.</summary>
    Launch,
}
