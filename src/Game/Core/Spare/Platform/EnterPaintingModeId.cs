namespace Game.Core;

/// <summary>Ids of the ways into picture mode.</summary>
public static class EnterPaintingModeId
{
    public const int ShareShots = 1025;
}
