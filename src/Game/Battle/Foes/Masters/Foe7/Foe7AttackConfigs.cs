namespace Game.Battle;

/// <summary>
/// Settings of strikes that may leave a bullet behind, with <see cref="probability"/>, at one of the places <see cref="pos"/>
/// ahead of the foe.
/// </summary>
public partial class Foe7AttackConfig : FoeAttackConfig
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

/// <summary>Settings of strikes for which the foe first appears in smoke.</summary>
public partial class Foe7Attack1Config : Foe7AttackConfig
{
    /// <summary>The least number of seconds for which the foe is gone.</summary>
    [Read] public float disappearTime { get; private set; }

    /// <summary>The most times that the foe vanishes and appears. The number is drawn from 1 on.</summary>
    [Read] public int moveCount { get; private set; } = 1;
}

public sealed class Foe7Attack2Config : FoeAttackConfig;

/// <summary>Settings of <see cref="Foe7Attack3"/>.</summary>
public sealed partial class Foe7Attack3Config : FoeAttackConfig
{
    /// <summary>The share of the scribe's full health that a copy restores.</summary>
    [Read] public double rate { get; private set; }
}

public sealed class Foe7Attack4Config : FoeAttackConfig;
