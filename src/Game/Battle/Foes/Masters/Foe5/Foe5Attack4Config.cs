/*
 * Holds the reach and times of the strikes in three parallel lists, which Foe5Attack4 indexes by
 * the strike's number; StateLimits checks each list against MostStrikes.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="Foe5Attack4"/>. Lists have an entry for each strike.</summary>
public partial class Foe5Attack4Config : FoeAttackConfig
{
    [Read] public List<float> ranges { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>
    /// A count of 0 still asks for one entry.
    /// </summary>
    protected virtual int MostStrikes => Math.Max(count, 1);

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Holds(ranges, MostStrikes);
        limits.Holds(prepareTimes, MostStrikes);
        limits.Holds(warningTimes, MostStrikes);
    }
}
