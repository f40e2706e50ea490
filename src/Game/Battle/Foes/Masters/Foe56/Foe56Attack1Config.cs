/*
 * Settings for bolt groups, where the second kind needs a place for every bolt.
 */
namespace Game.Battle;

public sealed class Foe56Attack1Config : BoltGroupConfig;

public sealed class Foe56Attack3Config : BoltGroupConfig
{
    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        seq.ForEach(group => limits.Holds(pos, group.Count));
    }
}
