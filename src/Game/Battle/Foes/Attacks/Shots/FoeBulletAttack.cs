namespace Game.Battle;

/// <summary>The archer's attack: the same volley at each strike.</summary>
public class FoeBulletAttack : FoeVolleyAttack
{
    public FoeShootAttackConfig shootConfig => (FoeShootAttackConfig)config;

    public BulletConfig? bulletConfig => shootConfig.bullet;

    protected override bool CreatesByEvent => shootConfig.createBulletByEvent;

    protected override void CreateVolley()
    {
        if (bulletConfig != null)
            createBullet(bulletConfig);
    }
}
