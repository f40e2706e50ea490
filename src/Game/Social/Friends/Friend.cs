namespace Game.Social;

/// <summary>The limits of friendship.</summary>
public static class Friend
{
    public const int MaxCount = 20;
    public const int MaxGiveStickerCountByDay = 5;

    /// <summary>The server's answer to a request to somebody who has no room for another friend.</summary>
    public const int OtherIsFull = -20002;
}

/// <summary>The kinds of message between friends.</summary>
public static class FriendMsg
{
    public const int GiveSticker = 1;
    public const int Rob = 2;
    public const int Ruin = 3;
}

/// <summary>Whether a request or a message is answered.</summary>
public static class FriendApplyMsgStatus
{
    public const int None = 0;
    public const int Succ = 1;
    public const int Fail = 2;
}
