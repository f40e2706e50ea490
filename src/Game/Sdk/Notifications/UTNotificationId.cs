namespace Game.Sdk;

/// <summary>The kinds of reminders. A new reminder replaces the pending one of its kind.</summary>
public static class UTNotificationId
{
    public const int Login = 1;

    // The trials of Monday to Friday, then all of them on Saturday and Sunday.
    public const int Trial5 = 2, Trial6 = 3, Trial7 = 4, Trial8 = 5, Trial9 = 6, AllTrial1 = 7, AllTrial2 = 8;

    /// <summary>The energy for resets is full again.</summary>
    public const int Reset = 9;
}
