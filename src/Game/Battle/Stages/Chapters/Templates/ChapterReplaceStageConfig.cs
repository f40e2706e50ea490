namespace Game.Battle;

/// <summary>A stretch of stages made from a template, and what fills the template's open places.</summary>
public sealed class ChapterReplaceStageConfig : NSObject
{
    public int template { get; private set; }

    /// <summary>How often the template is repeated.</summary>
    public int count { get; private set; }

    public List<ChapterReplaceSceneConfig> foeScene { get; private set; } = [];

    public List<ChapterReplaceSceneConfig> timeLimitScene { get; private set; } = [];

    public ChapterTemplateConfig? templateConfig { get; private set; }

    public int startWaveIndex { get; private set; }

    /// <summary>The last stage of the stretch.</summary>
    public int endWaveIndex { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        template = parameters.intValue("template");
        count = parameters.intValue("count");
        foeScene = parameters.objectListValue<ChapterReplaceSceneConfig>("foeScene");
        timeLimitScene = parameters.objectListValue<ChapterReplaceSceneConfig>("timeLimitScene");
    }

    /// <returns>Index of the first stage after the stretch.</returns>
    public int Place(Dictionary<int, ChapterTemplateConfig> templates, int start)
    {
        templateConfig = templates.GetValueOrDefault(template);
        startWaveIndex = start;
        var end = start + count * (templateConfig?.stage.Count ?? 0);
        endWaveIndex = end - 1;
        return end;
    }
}
