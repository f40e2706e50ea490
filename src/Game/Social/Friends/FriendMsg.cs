namespace Game.Social;

/// <summary>The kinds of message between friends.</summary>
public static class FriendMsg
{
    public const int GiveSticker = 1;
    public const int Rob = 2;
    public const int Ruin = 3;
}
