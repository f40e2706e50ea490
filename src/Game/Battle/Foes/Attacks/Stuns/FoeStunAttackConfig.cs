/*
 * Holds the stun's length and the switches for the crack and shake that FoeStunAttack2 adds.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStunAttack"/>.</summary>
public sealed partial class FoeStunAttackConfig : FoeAttackConfig
{
    [Read] public float stunTime { get; private set; }

    [Read] public bool groundEffect { get; private set; }

    [Read] public bool shakeAnime { get; private set; }
}
