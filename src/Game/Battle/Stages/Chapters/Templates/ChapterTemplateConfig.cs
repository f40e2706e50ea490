namespace Game.Battle;

/// <summary>A row of stages that a chapter repeats. Open ones are filled anew each time.</summary>
public sealed partial class ChapterTemplateConfig : NSConfigObject
{
    [Read] public List<ChapterStageConfig> stage { get; private set; } = [];
}
