namespace Game.Battle;

/// <summary>Settings of <see cref="Foe104Attack1"/>.</summary>
public sealed partial class Foe104Attack1Config : FoeBlinkAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Where each shade stands, counted from the target's feet.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Seconds between two shades.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>The marked lanes turn after the target.</summary>
    [Read] public bool followWarning { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        disappearAni = parameters.stringValue("disappearAni", "disappear");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(pos, bulletConfig.Count);
    }
}
