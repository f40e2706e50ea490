namespace Game.Net;

/// <summary>The server's verdicts on a caller whose login no longer counts.</summary>
public static class SessionStatus
{
    public const int PlaysElsewhere = -104;
    public const int LoginEnded = -107;
}
