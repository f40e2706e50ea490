/*
 * Picks its way in by canAtkNow: either the usual preparation starts at once, or a jump first puts
 * the foe beside the target and then sets the same Prepare status. The wind-up is only the time of
 * the ground mark.
 */
namespace Game.Battle;

/// <summary>The kite flyer jumps out of sight, and strikes marked ground beside the hero without winding up or turning.</summary>
public sealed class Foe24BlinkAttack3 : FoeBaseBlinkAttack
{
    public new FoeBlinkAttackConfig config => (FoeBlinkAttackConfig)base.config;

    public override void prepare()
    {
        if (canAtkNow)
            base.prepare();
        else
            Perform(Jump());
    }

    public override void runPrepareAction()
    {
        Clock.Start(config.warningTime);
        if (Clock.Length > 0)
            WarnAhead(Clock.Length, attackRange);
        else
            status = FoeAttackStatus.Stay;
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        FoeEffects.Slam(enemy, attackRange);
    }

    /// <summary>
    /// Half of damageRange is passed on as the reach, so 4 gives 2.
    /// </summary>
    public override bool FoeAttackAtkObject_TriggerAttackEvent() => StrikeTarget(enemyData.atkSkillObj.damageRange / 2);

    private IEnumerable<AttackStep> Jump()
    {
        yield return Blink.Vanish(config.disappearTime, enemy.jump1Anime);
        Blink.MoveBesideTarget();
        status = FoeAttackStatus.Prepare;
    }
}
