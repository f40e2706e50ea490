namespace Game.Meta;

/// <summary>Whether the player has had a weapon of a kind, and has seen that he has.</summary>
public static class WeaponDataStatus
{
    public const int Locked = 1;
    public const int Unlocked = 2;
    public const int Viewed = 3;
}
