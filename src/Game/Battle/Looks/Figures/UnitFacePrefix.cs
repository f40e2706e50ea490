namespace Game.Battle;

/// <summary>The prefixes of a side's animations: those of number 2 are "2_idle", "2_move" and so on.</summary>
public static class UnitFacePrefix
{
    public const int None = 0;
    public const int Right = 1;
    public const int Down = 2;
    public const int Up = 3;
    public const int RightDown = 4;
    public const int RightUp = 5;
}
