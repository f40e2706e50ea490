/*
 * Creates a volley from each entry of bulletConfig that isn't null, all in one call, so an empty
 * list yields no shots.
 */
namespace Game.Battle;

/// <summary>Several volleys at once.</summary>
public class FoeBulletAttack5 : FoeVolleyAttack
{
    public FoeShootAttack5Config shootConfig => (FoeShootAttack5Config)config;

    protected override bool CreatesByEvent => shootConfig.createBulletByEvent;

    protected override void CreateVolley()
    {
        foreach (var bullet in shootConfig.bulletConfig)
        {
            if (bullet != null)
                createBullet(bullet);
        }
    }
}
