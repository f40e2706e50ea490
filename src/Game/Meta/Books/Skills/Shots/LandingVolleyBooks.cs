namespace Game.Battle;

/// <summary>The cue only arms the skill. The volley falls where launched foes land.</summary>
public abstract class BookLandingVolleySkill(BookCue cue) : BookTLZSkill(cue)
{
    protected override float Scatter => 1;

    protected override double DamageRate => bookData.finalRate;

    public override void enemyTriggerHitflyFallDown(Unit enemy)
    {
        if (status == BookTLZSkillStatus.Prepare)
            StartVolley(BookConfig.aCount);
        if (status == BookTLZSkillStatus.Stay)
            (enemy.active ? targetVecs : otherTargetVecs).Add(enemy.footCenter);
    }

    protected override bool AnswerCue(Foe? foe)
    {
        if (status == BookTLZSkillStatus.None)
            status = BookTLZSkillStatus.Prepare;
        return true;
    }
}

public sealed class BookSkill64() : BookLandingVolleySkill(BookCue.Skill2);

/// <summary>Armed when a wave's fighting begins, and by every "acount1"-th start of a weapon skill.</summary>
public sealed class BookSkill2() : BookLandingVolleySkill(BookCue.None)
{
    private int currentCount;

    public override void BattleObject_waveStayEvent() => AnswerCue(null);

    public override void skillStartEvent(EquipmentSkill skill)
    {
        if (Counted(ref currentCount, BookConfig.aCount1))
            AnswerCue(null);
    }
}
