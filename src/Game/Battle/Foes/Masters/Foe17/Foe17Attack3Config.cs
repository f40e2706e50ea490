namespace Game.Battle;

/// <summary>Snowballs that lie a while before they burst.</summary>
public sealed class Foe17Attack3Config : FoeShootAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Where each lands, from his feet.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public List<float> warningTimes { get; private set; } = [];

    /// <summary>Seconds of a throw, beside its entry of <see cref="warningTimes"/>.</summary>
    public List<float> atkTimes { get; private set; } = [];

    /// <summary>Each throw draws its entry from these. Without any, the entries come in order.</summary>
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
