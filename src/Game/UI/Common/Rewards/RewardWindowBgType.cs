namespace Game.UI;

/// <summary>The backgrounds of the reward window: pages of its controller "bgType".</summary>
public static partial class RewardWindowBgType
{
    public const string Normal = "normal";
    public const string EquipmentCompound = "equipmentCompound";
    public const string Reset = "reset";
    public const string SpringFestival = "springFestival";
    public const string Spring = "spring";
    public const string ZQHD = "zqhd";
    public const string DWHD = "dwhd";
}
