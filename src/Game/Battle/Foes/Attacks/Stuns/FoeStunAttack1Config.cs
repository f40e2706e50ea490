namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStunAttack1"/>. Lists have an entry for each strike.</summary>
public sealed partial class FoeStunAttack1Config : FoeAttackConfig
{
    [Read] public float stunTime { get; private set; }

    [Read] public List<float> warningTimes { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];
}
