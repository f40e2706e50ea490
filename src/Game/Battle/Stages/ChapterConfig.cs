using Game.Core;
using Game.Data.Chapters;
using Game.Meta.Chapters;

namespace Game.Battle.Stages;

/// <summary>A chapter of the main line or a level of a trial: a long row of stages.</summary>
// TODO: stages - its waves
public partial class ChapterConfig : SimpleChapterConfig
{
    /// <summary>So many stages until it repeats itself.</summary>
    public int max { get; private set; }

    /// <summary>The places of its stages, in their order.</summary>
    public List<ChapterBgConfig> bg { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        max = parameters.objectListValue<NSConfigObject>("stage").Count;
        bg = parameters.objectListValue<ChapterBgConfig>("bg");
    }

    /// <summary>What a chapter does not say for itself counts for all chapters of its mode.</summary>
    public virtual void reload(ISimpleChapterConfigRoot configRoot)
    {
        if (bg.Count == 0)
            bg = configRoot.bg;
    }

    /// <summary>Where a stage takes place; none before the first place begins.</summary>
    public ChapterBgConfig? getBgConfig(int wave)
    {
        ChapterBgConfig? found = null;
        foreach (var place in bg)
        {
            if (place.startWave > wave)
                break;

            found = place;
        }

        return found;
    }

    /// <summary>The place that begins exactly with a stage.</summary>
    public ChapterBgConfig? getChangeBgConfig(int wave) => bg.Find(place => place.startWave == wave);

    /// <summary>The places that begin between two stages, both included.</summary>
    public List<ChapterBgConfig> getBgConfigs(int beginWave, int endWave) =>
        bg.FindAll(place => place.startWave >= beginWave && place.startWave <= endWave);
}
