namespace Game.Battle;

/// <summary>The thief appears several times beside the hero. Only after the last time does he dash.</summary>
public sealed class Foe78Attack : FoeDashAttack
{
    private const float FeintTime = 0.5f;

    private readonly List<float> _pos = [];
    private int feints;

    public new Foe78AttackConfig config => (Foe78AttackConfig)base.config;

    protected override int CountedBlinks => 1;

    protected override bool KeepsFacing => false;

    /// <summary>A thief who has just got up dashes at once. If that was the turn of a feint, the dash comes on top.</summary>
    public override void prepare()
    {
        feints = DrawFeints();
        if (!canAtkNow)
        {
            Perform(Feints());
            return;
        }

        if (feints > 0)
            (_atkCount, feints) = (_atkCount + 1, feints - 1);
        else
            feints = DrawFeints();
        base.prepare();
    }

    /// <summary>The animation of the landing has this event too, but only the strike hurts.</summary>
    public override void eventAtkTrigger()
    {
        if (status == FoeAttackStatus.Stay)
            StartHitting(attackRate);
    }

    public override void runStayOverAction()
    {
        if (attackCountOver)
            status = FoeAttackStatus.Over;
        else
            Perform(Feints());
    }

    private IEnumerable<AttackStep> Feints()
    {
        LeavePhase();
        yield return Blink.Vanish(anime: config.disappearAni);
        for (; ; feints--)
        {
            if (_pos.Count == 0)
                _pos.AddRange(config.pos);
            Blink.MoveTo(Shots.TargetFoot + new Vector2(_pos.getRandomOneByRemove(), 0));
            yield return Blink.Appear(config.appearAni);
            if (feints <= 0)
                break;

            enemy.playHoldAnime();
            yield return FeintTime;
        }

        feints = DrawFeints();
        base.prepare();
    }

    private int DrawFeints() => config.minBlinkCount + IntConvert.toCCRandomIndex(config.maxBlinkCount - config.minBlinkCount);
}
