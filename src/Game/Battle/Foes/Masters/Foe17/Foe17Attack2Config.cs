namespace Game.Battle;

/// <summary>Settings of <see cref="Foe17Attack2"/>, with two patterns, of which one is drawn.</summary>
public sealed partial class Foe17Attack2Config : FoeShootAttackConfig
{
    /// <summary>How many snowballs are thrown at once.</summary>
    [Read] public int bulletCount { get; private set; }

    /// <summary>Where the snowballs land: x is counted from the target, y from the field's middle.</summary>
    [Read] public List<Vector2> pos1 { get; private set; } = [];

    [Read] public List<Vector2> pos2 { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bullet);
        limits.AboveZero(bulletCount);
    }
}
