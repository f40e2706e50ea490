namespace Game.Battle;

/// <summary>A strike, with a shot that comes up at the foe's own feet while it winds up.</summary>
public class FoeBladeAttack2 : FoeBombAttack
{
    public new FoeBladeAttack2Config config => (FoeBladeAttack2Config)base.config;

    public override void runPrepareAction()
    {
        base.runPrepareAction();
        if (config.bulletConfig is { } bullet)
            enemy.createBullet(createBulletInstance(bullet, enemy.footCenter, attackRate));
    }
}
