namespace Game.Battle;

/// <summary>A handful of seeds.</summary>
public sealed class Foe10Attack1Config : FoeShootAttackConfig
{
    /// <summary>Where each lands, from the target; x points back to the sower.</summary>
    public List<Vector2> pos { get; private set; } = [];

    /// <summary>One is drawn, and moves the whole handful.</summary>
    public List<Vector2> offset { get; private set; } = [];

    public int bulletCount { get; private set; }

    /// <summary>By the sower's number among those who attack together.</summary>
    public List<float> warningTimes { get; private set; } = [];

    /// <summary>The chance of a handful that is the <see cref="extra"/> of another.</summary>
    public float probability { get; private set; }

    public Foe10Attack1Config? extra { get; private set; }

    /// <summary>Picked by <c>select</c>. Without any, all are <c>bullet</c>.</summary>
    public List<BulletConfig?> bulletConfigs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
        offset = parameters.vec2ListValue("offset");
        bulletCount = parameters.intValue("bulletCount", 1);
        warningTimes = parameters.floatListValue("warningTimes");
        probability = parameters.floatValue("probability");
        extra = parameters.objectIfThere<Foe10Attack1Config>("extra");
        bulletConfigs = parameters.bulletListValue("bullets");
        select = parameters.stringValue("select", FoeSelectAttackType.loop);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(pos);
        limits.Known(bulletConfigs.Count > 0 ? bulletConfigs : [bullet], "bullet or bullets");
        limits.That(
            select is FoeSelectAttackType.loop or FoeSelectAttackType.sequence or FoeSelectAttackType.random,
            "select must be loop, sequence or random");
        extra?.StateLimits(limits);
    }
}
