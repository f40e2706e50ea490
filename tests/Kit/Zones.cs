namespace TestKit;

/// <summary>Time zones by their usual names. The game runs without language data, and Windows then knows only its own names.</summary>
internal static class Zones
{
    private static readonly Dictionary<string, string> OnWindows = new()
    {
        ["America/Los_Angeles"] = "Pacific Standard Time",
        ["America/Santiago"] = "Pacific SA Standard Time",
        ["Asia/Kolkata"] = "India Standard Time",
        ["Asia/Singapore"] = "Singapore Standard Time",
        ["Asia/Taipei"] = "Taipei Standard Time",
        ["Europe/Berlin"] = "W. Europe Standard Time",
    };

    public static TimeZoneInfo Find(string name) => TimeZoneInfo.FindSystemTimeZoneById(OperatingSystem.IsWindows() ? OnWindows[name] : name);
}
