namespace Game.Battle;

/// <summary>Settings of <see cref="Foe28Attack1"/>, a march of <c>count</c> beats. The shots end with it.</summary>
public sealed partial class Foe28Attack1Config : FoeAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    /// <summary>
    /// Where shots fall, counted from the target's feet. A positive x is ahead of the target. Each shot draws one entry.
    /// </summary>
    public List<Vector2> pos { get; private set; } = [];

    [Read] public int bulletCount { get; private set; }

    [Read] public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.listValue("pos") is [List<object?>, ..]
            ? parameters.vec2ListValue("pos")
            : [parameters.vec2Value("pos")];
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
