namespace Game.Social;

/// <summary>The limits of friendships.</summary>
public static class Friend
{
    public const int MaxCount = 20;
    public const int MaxGiveStickerCountByDay = 5;

    /// <summary>The server's status if the other player has no room for another friend.</summary>
    public const int OtherIsFull = -20002;
}

/// <summary>The types of messages between friends.</summary>
public static class FriendMsg
{
    public const int GiveSticker = 1;
    public const int Rob = 2;
    public const int Ruin = 3;
}

/// <summary>The status of a request or a message.</summary>
public static class FriendApplyMsgStatus
{
    public const int None = 0;
    public const int Succ = 1;
    public const int Fail = 2;
}
