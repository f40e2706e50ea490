namespace Game.Net;

/// <summary>The server's status codes for a login that is no longer valid.</summary>
public static class SessionStatus
{
    public const int PlaysElsewhere = -104;
    public const int LoginEnded = -107;
}
