namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe19Attack12"/>. A pattern names the copies that shoot. Each takes the entry of that number from all
/// lists.
/// </summary>
public sealed partial class Foe19Attack12Config : Foe19BaseCopyAttackConfig
{
    /// <summary>Seconds before the wind-up.</summary>
    [Read] public List<float> delays { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    [Read] public List<float> aimTimes { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        limits.NotEmpty(warningTimes);
        limits.NotEmpty(aimTimes);
    }
}
