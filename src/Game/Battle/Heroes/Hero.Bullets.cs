using Game.Battle.Bullets;

namespace Game.Battle.Heroes;

/// <summary>What he shoots.</summary>
// TODO: growth skills - shots of his own techniques
public partial class Hero
{
    public override Bullet? createBullet(BulletInstanceData data) => unitMgr.createHeroBullet(data) as Bullet;
}
