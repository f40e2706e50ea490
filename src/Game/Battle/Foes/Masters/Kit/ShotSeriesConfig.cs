namespace Game.Battle;

/// <summary>Settings of <see cref="Foe29Attack2"/>. Lists of times have an entry for each shot, and repeat.</summary>
public partial class ShotSeriesConfig : FoeAttackConfig
{
    /// <summary>Bullets, of which one is drawn for each shot.</summary>
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Numbers of shots, of which one is drawn.</summary>
    [Read] public List<int> bulletCount { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>
    /// Where the shots go, counted from the foremost of the foe's group. If this is empty, they go to the hero's place.
    /// </summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(bulletCount);
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
    }
}
