/*
 * Numbers the directions that UnitFaceObject uses as keys.
 */
namespace Game.Battle;

/// <summary>The directions that a unit can face.</summary>
public static class UnitFace
{
    public const int None = 0;
    public const int Right = 1;
    public const int Down = 2;
    public const int Up = 3;
    public const int RightDown = 4;
    public const int RightUp = 5;
    /// <summary>
    /// UnitFaceObject mirrors the figure from this number upwards, so the left sides must stay
    /// last.
    /// </summary>
    public const int Left = 6;
    public const int LeftDown = 7;
    public const int LeftUp = 8;
}
