/*
 * Lets a foe surface and then fire from below its target. prepare() starts Surfacing, which Update
 * advances, and OnSurface moves on to the wind-up, where the shots are created. While the attack
 * is entered it listens to the main foe, whose ExitAttack message sets the status to Over.
 */
namespace Game.Battle;

/// <summary>
/// The foe comes out of the ground and lets shots rise under the target. The end of its partner's charge ends this attack, too.
/// </summary>
public class FoeDigBulletAttack : FoeBaseDigAttack
{
    public new RisingBlotsConfig config => (RisingBlotsConfig)base.config;

    public override bool timeScaleByTime => false;

    protected override bool WindsUpAgain => true;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        Scope.Listen(enemy.mainFoe, it => it.distributeSummonAction += distributeSummonAction);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        Surfacing.update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        base.WillExit(next, disposed);
        exitWhenPrepare = false;
    }

    public override void prepare() => Surfacing.start(0);

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        createBulletPrepare();
    }

    /// <summary>
    /// Only the cooldown index moves on here, because the shots were already created during the
    /// wind-up.
    /// </summary>
    public override void eventAtkTrigger() => enemyData.addCooldownIndex();

    public virtual void createBulletPrepare()
    {
        if (config.bulletConfig is not { } bullet || attackTarget is not { footCenter: var target })
            return;

        // Without positions one shot rises at the target's feet. Otherwise each entry gives one
        // shot at the target's X and the entry's own Y, with followX set.
        if (config.pos.Count == 0)
            createBullet(bullet, target, followX: false);
        foreach (var pos in config.pos)
            createBullet(bullet, target with { Y = pos.Y }, followX: true);
    }

    public void distributeSummonAction(FoeSummonMsg message)
    {
        if (message == FoeSummonMsg.ExitAttack)
            status = FoeAttackStatus.Over;
    }

    protected override void OnSurface() => status = FoeAttackStatus.Prepare;

    private void createBullet(BulletConfig bullet, Vector2 pos, bool followX)
    {
        var data = createBulletInstance(bullet, pos, attackRate);
        data.followX = followX;
        // The warning time is 0 while canAtkNow is false.
        data.warningTime = canAtkNow ? Capped(bullet.warningTime) : 0;
        enemy.createBullet(data);
    }
}
