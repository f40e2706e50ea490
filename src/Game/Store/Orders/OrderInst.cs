namespace Game.Store;

/// <summary>What game and server call an order for chests.</summary>
public static class OrderInst
{
    public const int DefaultId = 1;
    public const string Chest = "chest";
}

public static class OrderInstStatus
{
    public const int None = 0;

    /// <summary>It is opened.</summary>
    public const int Order = 1;

    /// <summary>On the server: it is drawn. In the game's own record: it is delivered.</summary>
    public const int Buy = 2;

    public const int Complete = 3;
}
