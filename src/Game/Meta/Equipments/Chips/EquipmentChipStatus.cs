namespace Game.Meta;

/// <summary>Whether the player has ever got chips of an equipment, and whether he has looked at them.</summary>
public static class EquipmentChipStatus
{
    public const int Unobtained = 0;
    public const int New = 1;
    public const int Obtained = 2;
}
