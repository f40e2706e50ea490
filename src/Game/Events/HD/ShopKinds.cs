namespace Game.Events;

/// <summary>When the limits of an event's shop are renewed.</summary>
public abstract class EventResetType
{
    /// <summary>Only when a new run of the event begins.</summary>
    public const int None = 0;
    public const int Day = 1;
    public const int SevenDay = 2;

    public static IReadOnlyDictionary<string, int> table { get; } = new Dictionary<string, int> { ["day"] = Day, ["sevenDay"] = SevenDay };

    public static int getResetType(string? val) => table.GetValueOrDefault(val ?? "", None);
}

/// <summary>How the player gets an event's pack.</summary>
public abstract class EventPackType
{
    public const int None = 0;
    public const int Free = 1;
    public const int Ads = 2;
    public const int IAP = 3;

    public static int getPackType(string? text) => text switch { "free" => Free, "ads" => Ads, "iap" => IAP, _ => None };
}
