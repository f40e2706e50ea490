namespace Game.Battle;

/// <summary>The sources of a hit. One hit can have several.</summary>
public static class UnitHurtSource
{
    public const int Normal = 0;
    public const int Book = 1;
    public const int Weapon = 2;
    public const int Buff = 3;
    public const int Rage = 4;
    public const int WeaponSkill = 5;
    public const int JQYB = 6;
    public const int FistSkill1 = 7;
    public const int FistSkill2 = 8;
    public const int FistSkill3 = 9;
    public const int SwordSkill1 = 10;
    public const int SwordSkill2 = 11;
    public const int SwordSkill3 = 12;
    public const int BladeSkill1 = 13;
    public const int BladeSkill2 = 14;
    public const int BladeSkill3 = 15;
    public const int StickSkill1 = 16;
    public const int StickSkill2 = 17;
    public const int StickSkill3 = 18;
    public const int FistNormal = 19;
    public const int BladeNormal = 20;
    public const int SwordNormal = 21;
    public const int StickNormal = 22;
    public const int TLZ = 23;
    public const int SDL = 24;
    public const int Seckill = 25;

    /// <summary>A hit that cannot be dodged.</summary>
    public const int Damage = 26;

    public const int FG = 27;
    public const int Ability = 28;
}
