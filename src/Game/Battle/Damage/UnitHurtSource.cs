namespace Game.Battle;

/// <summary>The sources of a hit. One hit can have several.</summary>
public enum UnitHurtSource
{
    Normal = 0,
    Book = 1,
    Weapon = 2,
    Buff = 3,
    Rage = 4,
    WeaponSkill = 5,
    JQYB = 6,
    FistSkill1 = 7,
    FistSkill2 = 8,
    FistSkill3 = 9,
    SwordSkill1 = 10,
    SwordSkill2 = 11,
    SwordSkill3 = 12,
    BladeSkill1 = 13,
    BladeSkill2 = 14,
    BladeSkill3 = 15,
    StickSkill1 = 16,
    StickSkill2 = 17,
    StickSkill3 = 18,
    FistNormal = 19,
    BladeNormal = 20,
    SwordNormal = 21,
    StickNormal = 22,
    TLZ = 23,
    SDL = 24,
    Seckill = 25,

    /// <summary>A hit that cannot be dodged.</summary>
    Damage = 26,

    FG = 27,
    Ability = 28,
}
