namespace Game.Battle;

/// <summary>A row of stages that a chapter repeats. Open ones are filled anew each time.</summary>
public sealed class ChapterTemplateConfig : NSConfigObject
{
    public List<ChapterStageConfig> stage { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        stage = parameters.objectListValue<ChapterStageConfig>("stage");
}
