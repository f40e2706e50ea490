/*
 * Supplies the offsets from which FoeWalkDull takes one for each walk.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeWalkDull"/>.</summary>
public sealed partial class FoeWalkDullConfig : FoeBaseTouchyDullConfig
{
    [Read] public List<Vector2> pos { get; private set; } = [];
}
