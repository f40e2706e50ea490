namespace Game.Meta;

/// <summary>The rules by which a task counts what is reported to it.</summary>
public static class Cal
{
    public const int Add = 0;
    public const int More = 1;
    public const int Equal = 2;
    public const int MoreDay = 3;
    public const int OneDay = 4;
    public const int MoreThenRefresh = 5;
    public const int MoreDayAdd = 6;
    public const int Max = 7;

    /// <summary>The rules by their names in the configuration.</summary>
    public static IReadOnlyDictionary<string, int> Cals { get; } = new Dictionary<string, int>
    {
        ["add"] = Add,
        ["more"] = More,
        ["equal"] = Equal,
        ["moreDay"] = MoreDay,
        ["oneDay"] = OneDay,
        ["moreThenRefresh"] = MoreThenRefresh,
        ["moreDayAdd"] = MoreDayAdd,
        ["max"] = Max,
    };

    public static int GetType(string? word) => Cals.GetValueOrDefault(word ?? "", Add);
}
