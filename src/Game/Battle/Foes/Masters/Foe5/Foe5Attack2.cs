namespace Game.Battle;

/// <summary>
/// After his strike the tutor calls rulers down around himself. If he is interrupted, his next attack goes on with the series.
/// </summary>
public class Foe5Attack2 : Foe5BaseBlinkAttack
{
    private int _curBulletIndex;
    private bool callsDown;

    public new Foe5Attack2Config config => (Foe5Attack2Config)base.config;

    protected virtual double RulerRate => 1;

    public override void WillExit(State? next, bool disposed)
    {
        Shots.RemoveAll();
        callsDown = false;
        if (_curBulletIndex >= config.bulletConfig.Count)
            _curBulletIndex = 0;
        base.WillExit(next, disposed);
    }

    /// <summary>A tutor who has just got up calls the rulers down at once, without a strike.</summary>
    public override void prepare()
    {
        if (canAtkNow)
            status = FoeAttackStatus.StayOver;
        else
            base.prepare();
    }

    public override void runStayOverAction() => Perform(CallDown());

    public override void eventAtkTrigger()
    {
        if (!callsDown)
            base.eventAtkTrigger();
    }

    private IEnumerable<AttackStep> CallDown()
    {
        callsDown = true;
        for (; _curBulletIndex < config.bulletConfig.Count; _curBulletIndex++)
        {
            DropRuler(config.bulletConfig[_curBulletIndex]!, enemy.footCenter, "atk1", RulerRate);
            enemy.disableHitFlyByState = false;
            Play("atkpre1");
            yield return AttackStep.Until(() => !Shots.Out.Any(static ruler => ruler is Foe5Bullet { IsPending: true }), float.MaxValue);
            resetHurtId();
            GameSoundManager.playSFX("MonsterAttack", 1);
            enemy.disableHitFlyByState = true;
            yield return Play("atk1");
            Shots.RemoveAll();
        }

        status = FoeAttackStatus.Over;
    }
}

/// <summary>As <see cref="Foe5Attack2"/>, but the rulers' damage includes the attack's rate.</summary>
public sealed class Foe5Attack6 : Foe5Attack2
{
    protected override double RulerRate => attackRate;
}
