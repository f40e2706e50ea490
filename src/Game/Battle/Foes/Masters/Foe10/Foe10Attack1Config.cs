namespace Game.Battle;

/// <summary>Settings of <see cref="Foe10Attack1"/>: one handful of seeds.</summary>
public sealed partial class Foe10Attack1Config : FoeShootAttackConfig
{
    /// <summary>Where each seed lands, counted from the target. A positive x points back to the sower.</summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    /// <summary>Offsets for the whole handful, of which one is drawn.</summary>
    [Read] public List<Vector2> offset { get; private set; } = [];

    [Read] public int bulletCount { get; private set; } = 1;

    /// <summary>One entry for each sower of a group that attacks together.</summary>
    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>The probability of this handful, when it is the <see cref="extra"/> of another one.</summary>
    [Read] public float probability { get; private set; }

    [Read] public Foe10Attack1Config? extra { get; private set; }

    /// <summary>The kinds of seeds, chosen by <c>select</c>. If this is empty, all seeds are <c>bullet</c>.</summary>
    [Read("bullets")] public List<BulletConfig?> bulletConfigs { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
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
