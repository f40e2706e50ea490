using Game.Core;
using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>Foes that come one after another.</summary>
// TODO: stages
public sealed class ChapterTimelineConfig : NSConfigObject
{
    public void reload(ISimpleChapterConfigRoot configRoot) { }
}
