namespace Game.Battle;

/// <summary>What left a sign on a unit.</summary>
public static class SignSource
{
    public const int None = 0;
    public const int Atk = 1;
    public const int Dodge = 2;
    public const int ByHurtStop = 3;
    public const int EquipmentSkill = 4;
}
