namespace Game.Social;

public static class MailStatus
{
    /// <summary>Not opened.</summary>
    public const int Lock = 0;

    /// <summary>Opened, but not claimed.</summary>
    public const int Unlock = 1;

    public const int Claim = 2;

    /// <summary>Deleted or expired, and never shown again.</summary>
    public const int Delete = 3;
}
