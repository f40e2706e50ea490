namespace Game.Battle;

public static class EquipmentSkillStatus
{
    public const int None = 0;

    /// <summary>The skill counts the hero's attacks until it is charged.</summary>
    public const int Prepare = 1;

    /// <summary>The skill is charged.</summary>
    public const int Stay = 2;
}
