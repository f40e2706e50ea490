namespace Game.Battle;

/// <summary>A dive among kites.</summary>
public sealed class Foe24Attack5Config : FoeBlinkAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Places from the target's feet.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>Patterns of indexes into <see cref="pos"/>, of which one is drawn.</summary>
    public List<List<int>> seq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        pos = parameters.vec2ListValue("pos");
        seq = parameters.intListListValue("seq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.PointInto(seq, pos);
        seq.ForEach(pattern => limits.NotEmpty(pattern));
    }
}
