namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRandomAttack"/>.</summary>
public sealed partial class FoeRandomAttackConfig : FoeAttackConfig
{
    /// <summary>Seconds of winding up and warning. One entry is drawn for each strike.</summary>
    [Read] public List<float> warningTimes { get; private set; } = [];
}
