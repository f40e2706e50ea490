/*
 * Adds the seconds of standing before a jump; zero sets no limit.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRelativeJumpMove"/>.</summary>
public sealed partial class FoeRelativeJumpMoveConfig : FoeMoveConfig
{
    [Read] public float jumpTime { get; private set; }
}
