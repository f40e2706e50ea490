namespace Game.Meta;

/// <summary>When a stage gives its reward.</summary>
public static class StageRewardTriggerType
{
    /// <summary>When the stage is won.</summary>
    public const int None = 0;
    /// <summary>When the hero dies in the stage.</summary>
    public const int Fail = 1;

    public static readonly Dictionary<string, int> Types = new() { ["fail"] = Fail };
}
