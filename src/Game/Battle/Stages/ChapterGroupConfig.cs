using Game.Core;
using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>Foes that belong together, and when they come.</summary>
// TODO: stages
public sealed class ChapterGroupConfig : NSConfigObject
{
    public void reload(ISimpleChapterConfigRoot configRoot, List<ChapterTimelineSegConfig> timelineSeg) { }
}
