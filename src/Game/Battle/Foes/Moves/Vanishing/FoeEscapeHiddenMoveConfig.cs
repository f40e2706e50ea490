/*
 * Adds the seconds of flight; zero or less sets no limit.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeEscapeHiddenMove"/>.</summary>
public sealed partial class FoeEscapeHiddenMoveConfig : FoeHiddenMoveConfig
{
    [Read] public float escapeTime { get; private set; }
}
