namespace Game.Core;

/// <summary>The stores that distribute the game, and the kinds of accounts for signing in.</summary>
public static partial class ChannelDefine
{
    public const string ChannelTypeGooglePlay = "googleplay";
}
