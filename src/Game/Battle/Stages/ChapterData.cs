using Game.Data.Chapters;

namespace Game.Battle.Stages;

/// <summary>How far the player is in the main line.</summary>
public sealed class ChapterData : SimpleChapterData<ChapterConfig, ChapterData>;
