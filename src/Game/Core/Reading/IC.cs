namespace Game.Core;

/// <summary>Common whole numbers: lengths of time in seconds, and marks for "not found" and "unlimited".</summary>
public static partial class IC
{
    /// <summary>Stands for a missing index or id.</summary>
    public const int NotFound = -1;

    public const int Empty = 0;
    public const int NO = 0;
    public const int YES = 1;

    public const int OneSecond = 1;
    public const int OneMinute = 60;
    public const int OneHour = 3600;
    public const int OneDay = 86400;
    public const int OneWeek = 604800;

    /// <summary>Larger than every real quantity: an unlimited amount.</summary>
    public const int NearInfinity = 0x7F7F7F7F;

    public static readonly string Type = "int";

    /// <summary>From <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public static int GetRandom(int min, int max) => min + IntConvert.toCCRandomIndex(max - min + 1);
}
