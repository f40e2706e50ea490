namespace Game.Social;

/// <summary>How far the player has got with a mail.</summary>
public static class MailStatus
{
    /// <summary>Not opened yet.</summary>
    public const int Lock = 0;

    /// <summary>Opened; its rewards are still in it.</summary>
    public const int Unlock = 1;

    public const int Claim = 2;

    /// <summary>Deleted or expired, and never shown again.</summary>
    public const int Delete = 3;
}
