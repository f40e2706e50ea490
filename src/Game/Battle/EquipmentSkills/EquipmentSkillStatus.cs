namespace Game.Battle;

public static class EquipmentSkillStatus
{
    public const int None = 0;

    /// <summary>Counts the strikes that it needs.</summary>
    public const int Prepare = 1;

    /// <summary>Ready.</summary>
    public const int Stay = 2;
}
