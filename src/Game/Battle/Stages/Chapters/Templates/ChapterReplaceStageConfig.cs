namespace Game.Battle;

/// <summary>A stretch of stages made from a template, and what fills the template's open places.</summary>
public sealed partial class ChapterReplaceStageConfig : NSObject
{
    [Read] public int template { get; private set; }

    /// <summary>How often the template is repeated.</summary>
    [Read] public int count { get; private set; }

    [Read] public List<ChapterReplaceSceneConfig> foeScene { get; private set; } = [];

    [Read] public List<ChapterReplaceSceneConfig> timeLimitScene { get; private set; } = [];

    public ChapterTemplateConfig? templateConfig { get; private set; }

    public int startWaveIndex { get; private set; }

    /// <summary>The last stage of the stretch.</summary>
    public int endWaveIndex { get; private set; }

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
