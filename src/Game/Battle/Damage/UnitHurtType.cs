namespace Game.Battle;

/// <summary>The types of a hit. One hit can have several.</summary>
public enum UnitHurtType
{
    Normal = 0,
    Inner = 1,
    Critical = 2,
    Dot = 3,
    Hitfly = 4,
    Skill = 5,
    FistSkill = 6,
    BladeSkill = 7,
    SwordSkill = 8,
    StickSkill = 9,
    Effect = 10,
    Charge = 11,
    Damage = 12,
    LJ = 13,
}
