namespace Game.Battle;

/// <summary>Settings of <see cref="Foe17Attack3"/>.</summary>
public sealed class Foe17Attack3Config : FoeShootAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Where each snowball lands, counted from the child's feet.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds of a throw, for each entry of <see cref="warningTimes"/>.</summary>
    public List<float> atkTimes { get; private set; } = [];

    /// <summary>
    /// Indexes into <see cref="warningTimes"/>, of which each throw draws one. If this is empty, the entries come in order.
    /// </summary>
    public List<int> warningSeq { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullets");
        pos = parameters.vec2ListValue("pos");
        warningTimes = parameters.floatListValue("warningTimes");
        atkTimes = parameters.floatListValue("atkTimes");
        warningSeq = parameters.intListValue("warningSeq");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.NotEmpty(atkNames);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(atkTimes);
    }
}
