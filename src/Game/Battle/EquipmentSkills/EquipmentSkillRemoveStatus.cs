namespace Game.Battle;

/// <summary>A weapon skill whose item was taken off stays until nothing of it is left in the field.</summary>
public enum EquipmentSkillRemoveStatus
{
    None = 0,
    Stay = 1,
    Over = 2,
}
