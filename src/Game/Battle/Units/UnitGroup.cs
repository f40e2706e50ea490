namespace Game.Battle;

/// <summary>The sides and kinds of units. A unit never changes its group.</summary>
public static class UnitGroup
{
    public const int Hero = 0;
    public const int Foe = 1;
    public const int HeroBullet = 2;
    public const int FoeBullet = 3;
    public const int Room = 4;
    public const int Edge = 5;
    public const int Npc = 6;
    public const int NpcBullet = 7;
    public const int Max = 8;

    /// <summary>For each group, the class of its units if the caller names none.</summary>
    public static readonly string[] ClassNames = ["Hero", "Foe", "HeroBullet", "FoeBullet", "Room", "Edge", "Npc", "NpcBullet"];

    public static readonly UnitStackConfig[] StackConfigs = [.. ClassNames.Select(name => new UnitStackConfig(name, null))];
}
