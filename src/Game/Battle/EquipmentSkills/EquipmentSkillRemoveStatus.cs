namespace Game.Battle;

/// <summary>A weapon skill whose item was taken off stays until nothing of it is left in the field.</summary>
public static class EquipmentSkillRemoveStatus
{
    public const int None = 0;
    public const int Stay = 1;
    public const int Over = 2;
}
