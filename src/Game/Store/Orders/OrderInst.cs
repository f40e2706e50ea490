namespace Game.Store;

/// <summary>The names and statuses of chest orders that game and server share.</summary>
public static class OrderInst
{
    public const int DefaultId = 1;
    public const string Chest = "chest";
}

public enum OrderInstStatus
{
    None = 0,

    /// <summary>Opened.</summary>
    Order = 1,

    /// <summary>On the server: drawn. In the game's own record: delivered.</summary>
    Buy = 2,

    Complete = 3,
}
