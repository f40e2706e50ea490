namespace Game.Battle;

/// <summary>Settings of attacks with two series of shots. Each series may be empty.</summary>
public partial class TwoSeriesConfig : FoeBlinkAttackConfig
{
    /// <summary>Seconds between two shots.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>Shots while the foe is away.</summary>
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Shots while the foe strikes.</summary>
    [Read("bullet1")] public List<BulletConfig?> bullet1Config { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(!bulletConfig.Concat(bullet1Config).Contains(null), "bullet and bullet1 must name bullets that are there");
}
