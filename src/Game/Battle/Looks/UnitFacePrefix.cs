namespace Game.Battle;

/// <summary>The animations of one side of a figure: those of number 2 are "2_idle", "2_move"...</summary>
public static class UnitFacePrefix
{
    public const int None = 0;
    public const int Right = 1;
    public const int Down = 2;
    public const int Up = 3;
    public const int RightDown = 4;
    public const int RightUp = 5;
}
