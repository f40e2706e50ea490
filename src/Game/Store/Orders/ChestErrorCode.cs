namespace Game.Store;

/// <summary>The reasons for which a chest can't be opened.</summary>
public static class ChestErrorCode
{
    public const int ServerError = -1;
    public const int IsPurchasing = -2;
    public const int InstExist = -3;
    public const int ReachLimit = -4;
}
