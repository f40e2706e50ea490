namespace Game.Meta;

/// <summary>Whether the player knows that he has pieces of something.</summary>
public static class EquipmentChipStatus
{
    public const int Unobtained = 0;
    public const int New = 1;
    public const int Obtained = 2;
}
