/*
 * Names the landing places; FoeJumpMove resolves targetPos and preparePos itself and leaves the
 * others to FoeLandings.
 */
namespace Game.Battle;

/// <summary>Where a jump leads.</summary>
public static class FoeMovePosType
{
    public const string shape = "shape";
    public const string away = "away";
    public const string follow = "follow";
    public const string opposite = "opposite";
    public const string targetPos = "targetPos";
    public const string preparePos = "preparePos";
}
