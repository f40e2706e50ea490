namespace Game.Battle;

/// <summary>What a group or a timeline waits for before its foes come. The first one of its row waits for nothing.</summary>
public static class ChapterFoeBornType
{
    /// <summary>All foes before it are gone.</summary>
    public const int clear = 0;

    /// <summary>All foes of the one before have come.</summary>
    public const int sequence = 1;

    public const int time = 2;

    /// <summary>No more than a share of the foes of the one before is left.</summary>
    public const int precent = 3;

    public const int timeClear = 4;
    public const int timePrecent = 5;

    /// <summary>No more than a number of the foes of the one before is left.</summary>
    public const int count = 6;

    public const int timeCount = 7;

    /// <summary>Any foe has reached a certain stage of its fight.</summary>
    public const int stage = 8;

    /// <summary>Any foe is about to enter that stage.</summary>
    public const int nextStage = 9;

    public static readonly IReadOnlyDictionary<string, int> Types = new Dictionary<string, int>
    {
        ["clear"] = clear,
        ["sequence"] = sequence,
        ["time"] = time,
        ["precent"] = precent,
        ["timeClear"] = timeClear,
        ["timePrecent"] = timePrecent,
        ["count"] = count,
        ["timeCount"] = timeCount,
        ["stage"] = stage,
        ["nextStage"] = nextStage,
    };

    internal static bool WaitsForTime(int type) => type is time or timeClear or timePrecent or timeCount;

    internal static bool WaitsForShare(int type) => type is precent or timePrecent;

    internal static bool WaitsForCount(int type) => type is count or timeCount;

    internal static bool WaitsForClear(int type) => type is clear or timeClear;
}
