namespace Game.Store;

/// <summary>The names and statuses of chest orders that game and server share.</summary>
public static class OrderInst
{
    public const int DefaultId = 1;
    public const string Chest = "chest";
}

public static class OrderInstStatus
{
    public const int None = 0;

    /// <summary>Opened.</summary>
    public const int Order = 1;

    /// <summary>On the server: drawn. In the game's own record: delivered.</summary>
    public const int Buy = 2;

    public const int Complete = 3;
}
