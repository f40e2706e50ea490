namespace Game.Social;

/// <summary>The calls of the chat, and the limits that game and server share.</summary>
public static class ChatHttp
{
    public const string Create = "create", Delete = "delete", Join = "join", Quit = "quit";
    public const string Send = "send", History = "history", Listen = "listen";

    /// <summary>Seconds for which the server holds a call of <see cref="Listen"/> while there is no new line.</summary>
    public const int ListenSeconds = 25;
}

/// <summary>The results of a chat call.</summary>
public static class ChatCode
{
    public const int Done = 0;
    public const int NotLoggedIn = -1;
    public const int NoAnswer = -2;
    public const int BadLine = 10004;
    public const int NotAllowed = 10007;
    public const int GroupGone = 10010;
    public const int AlreadyMember = 10013;
    public const int NoSuchGroup = 10015;
    public const int TooFast = 10023;
    public const int GroupExists = 10025;
}
