/*
 * Starts a chain of drops from the strike's attack event: the first falls at once, and Update
 * releases the others an interval apart. The index is both the cursor into the bullet list and the
 * switch that turns dropping on.
 */
namespace Game.Battle;

/// <summary>One strike, after which shots come down on the target one by one, wherever it goes.</summary>
public class FoeBladeAttack1 : FoeBombAttack
{
    private int _bulletIndex;
    private readonly PhaseClock timer = new();

    public new FoeBladeAttack1Config config => (FoeBladeAttack1Config)base.config;

    private bool Drops => _bulletIndex < config.bulletConfig.Count;

    public override void prepare()
    {
        // Lies past the end of the list, so nothing drops until the strike's event sets it to 0.
        _bulletIndex = int.MaxValue;
        base.prepare();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (Drops && timer.Passed(dt))
            Drop();
    }

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        _bulletIndex = 0;
        if (Drops)
            Drop();
    }

    public override void runStayOverAction()
    {
        if (!Drops)
        {
            status = FoeAttackStatus.Over;
            return;
        }

        enemy.resetDirection();
        enemy.playHoldAnime();
    }

    private void Drop()
    {
        // The index moves on even for a null entry or a missing target, so a null entry acts as a
        // pause of one interval.
        if (config.bulletConfig[_bulletIndex++] is { } bullet && attackTarget is { } target)
            enemy.createBullet(createBulletInstance(bullet, target.footCenter, attackRate));
        timer.Start(config.interval);
        if (!Drops && status == FoeAttackStatus.StayOver)
            status = FoeAttackStatus.Over;
    }
}
