/*
 * Adds a list of positions to the touchy pause's settings.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeLeaveDull"/>.</summary>
public sealed partial class FoeLeaveDullConfig : FoeBaseTouchyDullConfig
{
    [Read] public List<Vector2> pos { get; private set; } = [];
}
