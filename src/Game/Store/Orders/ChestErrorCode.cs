namespace Game.Store;

/// <summary>The reasons for which a chest can't be opened.</summary>
public enum ChestErrorCode
{
    None = 0,
    ServerError = -1,
    IsPurchasing = -2,
    InstExist = -3,
    ReachLimit = -4,
}
