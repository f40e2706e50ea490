namespace Game.Battle;

/// <summary>Settings of <see cref="Foe17Attack2"/>, with two patterns, of which one is drawn.</summary>
public sealed class Foe17Attack2Config : FoeShootAttackConfig
{
    /// <summary>How many snowballs are thrown at once.</summary>
    public int bulletCount { get; private set; }

    /// <summary>Where the snowballs land: x is counted from the target, y from the field's middle.</summary>
    public List<Vector2> pos1 { get; private set; } = [];

    public List<Vector2> pos2 { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletCount = parameters.intValue("bulletCount");
        pos1 = parameters.vec2ListValue("pos1");
        pos2 = parameters.vec2ListValue("pos2");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bullet);
        limits.AboveZero(bulletCount);
    }
}
