namespace Game.Meta;

/// <summary>Whether the player has ever had a weapon of this type, and whether he has looked at the type since.</summary>
public static class WeaponDataStatus
{
    public const int Locked = 1;
    public const int Unlocked = 2;
    public const int Viewed = 3;
}
