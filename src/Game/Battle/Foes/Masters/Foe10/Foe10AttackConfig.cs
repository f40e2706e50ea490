namespace Game.Battle;

/// <summary>Settings of <see cref="Foe10Attack"/>, which throws one seed with each strike.</summary>
public sealed class Foe10AttackConfig : FoeShootAttackConfig
{
    /// <summary>Offsets from the target's feet, of which one is drawn for each seed.</summary>
    public List<Vector2> pos { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pos = parameters.vec2ListValue("pos");
    }

    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
