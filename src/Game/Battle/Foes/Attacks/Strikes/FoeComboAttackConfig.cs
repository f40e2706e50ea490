namespace Game.Battle;

/// <summary>Settings of <see cref="FoeComboAttack"/>.</summary>
public sealed partial class FoeComboAttackConfig : FoeAttackConfig
{
    /// <summary>The foe attacks towards the hero; otherwise towards the middle of the field.</summary>
    [Read] public bool faceHero { get; private set; }
}
