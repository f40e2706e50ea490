using Game.Core;
using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>Formations in which foes appear.</summary>
// TODO: stages
public sealed class ChapterShapeConfig : NSConfigObject
{
    public void reload(ISimpleChapterConfigRoot configRoot) { }
}
