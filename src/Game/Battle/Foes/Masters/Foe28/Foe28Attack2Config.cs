/*
 * Reads the rings from the same parameters as the attack's own settings, and checks both.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="Foe28Attack2"/>.</summary>
public sealed partial class Foe28Attack2Config : FoeAttackConfig
{
    public DrumRingsConfig Rings { get; private set; } = null!;

    /// <summary>Numbers of rolls, of which each attack draws one.</summary>
    [Read] public List<int> counts { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Rings = new DrumRingsConfig(parameters);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        Rings.StateLimits(limits);
        // Each roll needs its own animation: counts of 2 and 4 require four names. The added 1
        // keeps Max from throwing on an empty list.
        limits.Holds(atkNames, counts.Append(1).Max());
    }
}
