namespace Game.Meta;

/// <summary>An answer to the question that a stage reward may begin with.</summary>
public sealed class StageRewardOption : NSConfigObject
{
    public const int DefaultOption = 1;

    public string? desc { get; private set; }

    public string title2 { get; private set; } = "奇遇";

    /// <summary>What comes of it; none goes on to the reward at once.</summary>
    public string? desc2 { get; private set; }

    public string btnTitle2 { get; private set; } = "确定";

    /// <summary>Which of the reward lists it gives.</summary>
    public int result { get; private set; } = DefaultOption;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        desc = parameters.stringValue("desc", null);
        title2 = parameters.stringValue("title2", title2)!;
        desc2 = parameters.stringValue("desc2", null);
        btnTitle2 = parameters.stringValue("btnTitle2", btnTitle2)!;
        result = parameters.intValue("result", DefaultOption);
    }
}
