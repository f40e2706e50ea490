namespace Game.Meta;

/// <summary>When a stage gives its reward.</summary>
public static class StageRewardTriggerType
{
    /// <summary>The stage was won.</summary>
    public const int None = 0;
    /// <summary>The hero fell in it.</summary>
    public const int Fail = 1;

    public static readonly Dictionary<string, int> Types = new() { ["fail"] = Fail };
}
