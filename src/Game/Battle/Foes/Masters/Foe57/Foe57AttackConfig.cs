/*
 * Each config hands its checks to the part that owns the lists: the ring settings, and for leaps
 * also the dash settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="Foe57Attack"/>.</summary>
public partial class Foe57AttackConfig : FoeAttackConfig
{
    [Read] public Foe57ExtraAttackConfig extra { get; private set; } = null!;

    protected override void StateLimits(AttackLimits limits) => extra.StateRingLimits(limits);
}

/// <summary>
/// Settings of <see cref="Foe57Attack1"/>: <c>count</c> leaps, none longer than <c>speed</c> times <c>moveTime</c>.
/// </summary>
public sealed class Foe57Attack1Config : Foe57AttackConfig
{
    public AimedDashConfig Dashes { get; private set; } = null!;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        Dashes = new AimedDashConfig(parameters);
    }

    protected override void StateLimits(AttackLimits limits)
    {
        // Rings follow the leaps as well, so their checks must run too.
        base.StateLimits(limits);
        Dashes.StateLimits(limits, moveTime);
        // Each leap has a warning time of its own, so 3 leaps need 3 entries.
        limits.Holds(Dashes.warningTimes, count);
    }
}
