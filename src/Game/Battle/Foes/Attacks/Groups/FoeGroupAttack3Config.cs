namespace Game.Battle;

/// <summary>Settings of <see cref="FoeGroupAttack3"/>.</summary>
public sealed partial class FoeGroupAttack3Config : FoeAttackConfig
{
    /// <summary>Formations, which take turns.</summary>
    [Read] public List<FoePointConfig> point { get; private set; } = [];

    [Read] public List<string> attack { get; private set; } = [];
}
