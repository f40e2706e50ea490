using Game.Core;
using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>One wave of a chapter: which groups of foes come.</summary>
// TODO: stages
public sealed class ChapterWaveConfig : NSConfigObject
{
    public void reload(ISimpleChapterConfigRoot configRoot) { }
}
