/*
 * Sets how long the foe walks and how long it stands in each round.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeIdleMove2"/>.</summary>
public sealed partial class FoeIdleMove2Config : FoeMoveConfig
{
    [Read] public float moveTime { get; private set; }

    [Read] public float holdTime { get; private set; }
}
