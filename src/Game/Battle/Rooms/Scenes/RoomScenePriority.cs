namespace Game.Battle;

/// <summary>Priorities of scenes. Of all current scenes, only those with the highest priority are visible.</summary>
public static class RoomScenePriority
{
    public const int Room = 0;
    public const int Weapon = 1;
}
