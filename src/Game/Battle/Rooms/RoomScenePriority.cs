namespace Game.Battle;

/// <summary>Of the scenes that are there at the same time, only those of the highest priority are seen.</summary>
public static class RoomScenePriority
{
    public const int Room = 0;
    public const int Weapon = 1;
}
