namespace Game.Battle;

/// <summary>The hidden mist walker follows the hero below a marked circle. Where he appears, mist bursts out in rings.</summary>
public sealed class Foe44Attack3 : FoeBlinkAttack
{
    /// <summary>Speed of the marked circle, in units per second.</summary>
    private const float HuntSpeed = 8;

    public new Foe44Attack3Config config => (Foe44Attack3Config)base.config;

    public override int atkRangeType => FoeRangeType.circle;

    public override void runBlinkStayAction()
    {
        warningObject.followVec = enemy.footCenter = Shots.TargetFoot;
        warningObject.showWarning(config.warningTime, attackRange, UnitWarningFollowType.Position);
    }

    public override void updateBlinkStayAction(float dt)
    {
        warningObject.followVec = enemy.footCenter = Shots.TargetWithin(HuntSpeed * dt);
        if ((Clock.Elapsed += dt) >= config.warningTime)
            skillStatus = FoeBlinkAttackStatus.Over;
    }

    public override void runBlinkOverAction() => status = FoeAttackStatus.Prepare;

    public override void runPrepareAction()
    {
        Clock.Start(config.prepareTime);
        if (Clock.Length <= 0)
            status = FoeAttackStatus.Stay;
    }

    public override void runAtkAction()
    {
        enemy.opacity = 1;
        Blink.Show();
        enemy.resetDirection();
        base.runAtkAction();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        var hit = base.FoeAttackAtkObject_TriggerAttackEvent();
        if (config.bulletConfig is { size.X: > 0 } con)
            LayRings(con);
        return hit;
    }

    public override void runStayOverAction()
    {
        if (attackCountOver)
        {
            status = FoeAttackStatus.Over;
            return;
        }

        LeavePhase();
        skillStatus = FoeBlinkAttackStatus.Prepare;
    }

    /// <summary>
    /// Puts rings of bullets from the edge of the attack's range inwards. They are a bullet's width apart, and half as high as
    /// wide.
    /// </summary>
    private void LayRings(BulletConfig con)
    {
        var (outer, gap) = (config.range / 2, con.size.X);
        for (var ring = 0; ring <= (int)(outer / gap); ring++)
        {
            var radius = outer - gap * ring is var some && some >= gap / 2 ? some : 0;
            var count = (int)MathF.Round(radius * MathF.Tau / gap) + 1;
            for (var index = 0; index < count; index++)
                Shots.Put(con, enemy.footCenter + FloatConvert.toV2(MathF.Tau * index / count) * new Vector2(radius, radius / 2));
        }
    }
}
