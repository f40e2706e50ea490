namespace Game.Battle;

/// <summary>Rolls of the drum, each with a ring.</summary>
public sealed class Foe28Attack2Config : FoeAttackConfig
{
    public DrumRingsConfig Rings { get; private set; } = null!;

    /// <summary>How many rolls; each attack draws one entry.</summary>
    public List<int> counts { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Rings = new DrumRingsConfig(parameters);
        counts = parameters.intListValue("counts");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        Rings.StateLimits(limits);
        limits.Holds(atkNames, counts.Append(1).Max());
    }
}
