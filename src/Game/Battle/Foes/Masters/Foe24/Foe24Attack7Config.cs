namespace Game.Battle;

/// <summary>Settings of <see cref="Foe24Attack7"/>. Lists have an entry for each swoop, and repeat.</summary>
public sealed partial class Foe24Attack7Config : FoeAttackConfig
{
    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    [Read] public List<float> speeds { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        limits.NotEmpty(prepareTimes);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(speeds);
    }
}
