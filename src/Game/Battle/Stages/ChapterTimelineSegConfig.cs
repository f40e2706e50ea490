using Game.Core;
using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>Foes that come in addition from some wave on.</summary>
// TODO: stages
public sealed class ChapterTimelineSegConfig : NSConfigObject
{
    /// <summary>The first wave it counts for.</summary>
    public int startWave { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => startWave = parameters.intValue("startWave");

    public void reload(ISimpleChapterConfigRoot configRoot) { }
}
