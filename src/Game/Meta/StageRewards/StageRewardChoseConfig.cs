namespace Game.Meta;

/// <summary>A question that the player answers before he gets a stage reward.</summary>
public sealed class StageRewardChoseConfig : NSConfigObject
{
    public string desc { get; private set; } = "";

    /// <summary>The scene above the question, a picture in the package of its window; null for that window's usual one.</summary>
    public string? picture { get; private set; }

    public List<StageRewardOption> optionList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        desc = parameters.stringValue("desc", "")!;
        picture = parameters.stringValue("picture", null);
        optionList = parameters.objectListValue<StageRewardOption>("option");
    }
}
