namespace Game.Battle.Bullets;

/// <summary>Falls on marked ground.</summary>
// TODO: bullets
public partial class FoeFallBullet : Bullet
{
    public FoeFallBulletStatus status { get; private set; }
}

public enum FoeFallBulletStatus
{
    None,
    Prepare,
    PrepareOver,
    Stay,
    Attack,
    AttackOver,
    Over,
}
