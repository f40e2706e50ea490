/*
 * Sets how long the foe trots and rests, and optionally how it reacts to hits.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWanderMove2"/>.</summary>
public sealed partial class FoeWanderMove2Config : FoeMoveConfig
{
    [Read] public float escapeTime { get; private set; }

    [Read] public float holdTime { get; private set; }

    [Read] public FoeMoveHurtConfig? hurt { get; private set; }
}
