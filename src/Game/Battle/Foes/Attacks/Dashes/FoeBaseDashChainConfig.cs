namespace Game.Battle;

/// <summary>Settings of a <see cref="FoeBaseDashChainAttack"/>. Lists have an entry for each charge.</summary>
public abstract partial class FoeBaseDashChainConfig : FoeAttackConfig
{
    [Read] public List<float> distances { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    /// <summary>1 towards the target, 0 away from it.</summary>
    [Read] public List<int> direction { get; private set; } = [];
}
