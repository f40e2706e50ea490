namespace Game.Battle;

/// <summary>
/// Settings of strikes that may leave a bullet behind, with <see cref="probability"/>, at one of the places <see cref="pos"/>
/// ahead of the foe.
/// </summary>
public partial class StrayBulletConfig : FoeAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public float probability { get; private set; }

    public void LeaveBullet(AttackShots shots, Foe foe)
    {
        if (bulletConfig != null && FloatConvert.toCCRandom01(1) <= probability)
            shots.Put(
                bulletConfig, foe.footCenter + pos.getRandomOne() * new Vector2(foe.direction, 1),
                left => left.attackRate = bulletConfig.attackRate);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig != null)
            limits.NotEmpty(pos);
    }
}
