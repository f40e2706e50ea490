namespace Game.Meta;

/// <summary>Whether the player's level in the weapon type has unlocked a skill.</summary>
public static class EquipmentSkillInstanceStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
}
