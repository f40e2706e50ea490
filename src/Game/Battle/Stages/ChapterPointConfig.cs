using Game.Core;

namespace Game.Battle.Stages;

/// <summary>Places at which foes appear.</summary>
// TODO: stages
public sealed class ChapterPointConfig : NSConfigObject;
