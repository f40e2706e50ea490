namespace Game.Battle;

/// <summary>Settings of <see cref="Foe19Attack10"/>.</summary>
public sealed partial class Foe19Attack10Config : Foe19BaseShotAttackConfig
{
    /// <summary>Numbers of shots, of which one is drawn.</summary>
    [Read] public List<int> counts { get; private set; } = [];
}
