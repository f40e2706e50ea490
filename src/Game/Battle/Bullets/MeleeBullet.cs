namespace Game.Battle.Bullets;

/// <summary>A strike: it hurts where the hit boxes of its unit's figure are.</summary>
// TODO: bullets
public partial class MeleeBullet : Bullet;
