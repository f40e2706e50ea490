/*
 * Repeats wind-up, cut and hold until the strike count is used up. The wind-up fixes the direction
 * and the warning, the strike picks its bullet and time, and the animation event launches the cut.
 * NextStrike then returns to Prepare or ends the attack. The warning belongs to the attack until
 * the last cut takes it over.
 */
namespace Game.Battle;

/// <summary>
/// Sword cuts that fly on ahead of the foe. Each is wound up and marked anew, and the pauses between them vary.
/// </summary>
public class FoeSwordAttack1 : FoeAttack
{
    /// <summary>How far ahead of the foe a cut begins its flight.</summary>
    private const float HeadStart = 2;

    private List<int> _seq = null!;
    private Vector2 _atkWay;
    private BulletConfig? _bulletConfig;
    private float _atkTime;
    /// <summary>
    /// Once true, the last cut holds the warning, and WillExit must not hide it.
    /// </summary>
    private bool warningHandedOver;

    public new FoeSwordAttack1Config config => (FoeSwordAttack1Config)base.config;

    public override bool hideWarningByState => false;

    public override void prepare()
    {
        _seq = config.seq.getRandomOne() ?? [];
        warningHandedOver = false;
        base.prepare();
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed && !warningHandedOver)
            warningObject.hideWarning();
        base.WillExit(next, disposed);
    }

    public override void runPrepareAction()
    {
        BeginWindUp();
        WindUp(config.prepareTimes.AtOrLast(_currentCount));
        // Without a target the comparison with null is false, so the cut goes right.
        _atkWay = new Vector2(attackTarget?.footCenter.X < enemy.footCenter.X ? -attackRange : attackRange, 0);
        enemy.resetDirection(enemy.footCenter + _atkWay);
        WarnAhead(Capped(config.warningTimes.AtOrLast(_currentCount)), attackRange);
    }

    public override void playAttackPrepareAnime() =>
        Clock.Start(enemy.playAnime(config.prepareNames.AtOrLast(_currentCount, enemy.attackPrepareAnime(config)), false));

    /// <summary>
    /// The count already includes this strike when its animation plays, hence the - 1.
    /// </summary>
    public override void playAttackAnime() =>
        Clock.Start(enemy.playAnime(config.atkNames.AtOrLast(_currentCount - 1, enemy.attackAnime(config)), false));

    public override void runAtkAction()
    {
        // Must be read before BeginStrike, which moves the count on.
        var strike = _currentCount;
        _bulletConfig = config.bulletConfig.Cycled(strike);
        // Two lookups: with an order of 2, 0, 1 and times 0.5, 1, 0, strike 0 reads entry 2 and
        // gets 0.
        _atkTime = config.atkTimes.AtOrLast(_seq.AtOrLast(strike));
        BeginStrike();
        // Can only shorten the wait: a 1.2 animation with a time of 0.8 is left after 0.8, while a
        // 0.5 one still runs in full.
        if (_atkTime > 0 && strike < config.atkTimes.Count - 1)
            Clock.Start(Math.Min(Clock.Length, _atkTime));
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        if (_bulletConfig == null)
            return;

        var data = createBulletInstance(_bulletConfig, enemyNode.getShootPos(battleScene.bulletNode));
        // The flight is the attack range less the head start: a range of 8 flies 6.
        data.locus = new LocusData
        {
            speed = _bulletConfig.speed,
            radian = _atkWay.X < 0 ? MathF.PI : 0,
            targetRange = Math.Max(_atkWay.Length() - HeadStart, float.Epsilon), // 0 would be no end at all
        };
        if (enemy.createBullet(data) is not FoeJQBullet cut || !attackCountOver)
            return;

        cut.warningObject = warningObject; // the ground is in danger for as long as the last cut flies
        warningHandedOver = true;
    }

    public override void runStayOverAction()
    {
        if (_atkTime > 0)
            enemy.playHoldAnime();
        else
            NextStrike();
    }

    public override void updateStayOverAction(float dt)
    {
        // Adds to the clock's elapsed time instead of starting a new wait.
        if ((Clock.Elapsed += dt) >= _atkTime)
            NextStrike();
    }

    private void NextStrike() => status = attackCountOver ? FoeAttackStatus.Over : FoeAttackStatus.Prepare;
}
