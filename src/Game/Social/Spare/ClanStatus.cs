namespace Game.Social;

/// <summary>Whether a clan goes on or has been dissolved.</summary>
public static class ClanStatus
{
    public const int Stay = 0;
    public const int Dissolve = 1;
}
