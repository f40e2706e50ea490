namespace Game.Battle;

/// <summary>What left a sign on a unit.</summary>
public enum SignSource
{
    None = 0,
    Atk = 1,
    Dodge = 2,
    ByHurtStop = 3,
    EquipmentSkill = 4,
}
