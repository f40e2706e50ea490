/*
 * Adds a warning range to the settings shared by foe attacks.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDigDashAttack"/>.</summary>
public sealed partial class FoeDigDashAttackConfig : FoeAttackConfig
{
    [Read] public float warningRange { get; private set; }
}
