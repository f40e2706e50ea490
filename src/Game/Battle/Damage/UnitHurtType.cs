namespace Game.Battle;

/// <summary>The types of a hit. One hit can have several.</summary>
public static class UnitHurtType
{
    public const int Normal = 0;
    public const int Inner = 1;
    public const int Critical = 2;
    public const int Dot = 3;
    public const int Hitfly = 4;
    public const int Skill = 5;
    public const int FistSkill = 6;
    public const int BladeSkill = 7;
    public const int SwordSkill = 8;
    public const int StickSkill = 9;
    public const int Effect = 10;
    public const int Charge = 11;
    public const int Damage = 12;
    public const int LJ = 13;
}
