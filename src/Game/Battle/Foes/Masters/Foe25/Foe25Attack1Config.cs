namespace Game.Battle;

/// <summary>Settings of <see cref="Foe25Attack1"/>. No dash is longer than <c>speed</c> times <c>moveTime</c>.</summary>
public sealed class Foe25Attack1Config : FoeAttackConfig
{
    public AimedDashConfig Dashes { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Dashes = new AimedDashConfig(parameters);
    }

    protected override void StateLimits(AttackLimits limits) => Dashes.StateLimits(limits, moveTime);
}
