namespace Game.Battle;

/// <summary>One seed for each strike.</summary>
public sealed class Foe10AttackConfig : FoeShootAttackConfig
{
    /// <summary>Each seed draws one, and lands so far from the target.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
