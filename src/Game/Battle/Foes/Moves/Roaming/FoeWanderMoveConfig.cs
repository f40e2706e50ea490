/*
 * Sets trot and rest times, an optional reaction to hits, and whether the foe may attack
 * unprovoked.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWanderMove"/>.</summary>
public sealed partial class FoeWanderMoveConfig : FoeMoveConfig
{
    [Read] public float escapeTime { get; private set; }

    [Read] public float holdTime { get; private set; }

    [Read] public bool checkAttack { get; private set; }

    [Read] public FoeMoveHurtConfig? hurt { get; private set; }
}
