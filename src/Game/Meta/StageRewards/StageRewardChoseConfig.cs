namespace Game.Meta;

/// <summary>A question that the player answers before he gets a stage reward.</summary>
public sealed partial class StageRewardChoseConfig : NSConfigObject
{
    [Read] public string desc { get; private set; } = "";

    /// <summary>The scene above the question, a picture in the package of its window; null for that window's usual one.</summary>
    [Read] public string? picture { get; private set; }

    [Read("option")] public List<StageRewardOption> optionList { get; private set; } = [];
}
