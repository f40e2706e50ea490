namespace Game.Battle;

/// <summary>The sides and kinds of units. A unit belongs to one for its whole life.</summary>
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

    /// <summary>The class of which a unit of that group is made when nobody names another.</summary>
    public static readonly string[] ClassNames = ["Hero", "Foe", "HeroBullet", "FoeBullet", "Room", "Edge", "Npc", "NpcBullet"];

    public static readonly UnitStackConfig[] StackConfigs = [.. ClassNames.Select(name => new UnitStackConfig(name, null))];
}
