/*
 * Adds two durations, escapeTime and holdTime, to the common move settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeStickMove"/>.</summary>
public sealed partial class FoeStickMoveConfig : FoeMoveConfig
{
    [Read] public float escapeTime { get; private set; }

    [Read] public float holdTime { get; private set; }
}
