namespace Game.Battle;

/// <summary>Settings of <see cref="FoeSwordAttack1"/>. Lists have an entry for each strike.</summary>
public sealed partial class FoeSwordAttack1Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public List<float> prepareTimes { get; private set; } = [];

    [Read] public List<float> warningTimes { get; private set; } = [];

    [Read] public List<string> prepareNames { get; private set; } = [];

    [Read] public List<float> atkTimes { get; private set; } = [];

    /// <summary>Orders of the <see cref="atkTimes"/>, as indexes. One order is drawn for each attack.</summary>
    [Read] public List<List<int>> seq { get; private set; } = [];
}
