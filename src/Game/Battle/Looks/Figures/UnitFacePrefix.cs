namespace Game.Battle;

/// <summary>The prefixes of a side's animations: those of number 2 are "2_idle", "2_move" and so on.</summary>
public enum UnitFacePrefix
{
    None = 0,
    Right = 1,
    Down = 2,
    Up = 3,
    RightDown = 4,
    RightUp = 5,
}
