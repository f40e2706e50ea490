namespace Game.Meta;

/// <summary>Whether the hero masters a weapon well enough for one of its skills.</summary>
public static class EquipmentSkillInstanceStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
}
