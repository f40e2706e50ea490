/*
 * Sets how the foe disappears, where it lands and how it appears.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeJumpMove"/>.</summary>
public sealed partial class FoeJumpMoveConfig : FoeMoveConfig
{
    [Read] public float disappearTime { get; private set; }

    [Read] public string type { get; private set; } = FoeMovePosType.shape;

    /// <summary>
    /// Offsets from the middle line, one picked per jump; empty keeps the place unchanged.
    /// </summary>
    [Read] public List<Vector2> pos { get; private set; } = [];

    [Read] public string disappearAni { get; private set; } = "jump1";

    [Read] public string appearAni { get; private set; } = "jump2";
}
