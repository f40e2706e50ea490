namespace Game.Meta;

/// <summary>An answer to the question of a stage reward.</summary>
public sealed partial class StageRewardOption : NSConfigObject
{
    public const int DefaultOption = 1;

    [Read] public string? desc { get; private set; }

    public string title2 { get; private set; } = "奇遇";

    /// <summary>The text about the result of the answer; null gives the reward without one.</summary>
    [Read] public string? desc2 { get; private set; }

    public string btnTitle2 { get; private set; } = "确定";

    /// <summary>The key in <see cref="StageRewardConfig.rewards"/> of what this answer gives.</summary>
    [Read] public int result { get; private set; } = DefaultOption;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        title2 = parameters.stringValue("title2", title2)!;
        btnTitle2 = parameters.stringValue("btnTitle2", btnTitle2)!;
    }
}
