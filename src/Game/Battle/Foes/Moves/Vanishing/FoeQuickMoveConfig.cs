/*
 * Gives the landing type of the real jump and the offsets of the feint.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeQuickMove"/>.</summary>
public sealed partial class FoeQuickMoveConfig : FoeMoveConfig
{
    [Read] public string type { get; private set; } = FoeMovePosType.shape;

    [Read] public List<Vector2> pos { get; private set; } = [];
}
