namespace Game.Battle;

/// <summary>How far the player is in the main line.</summary>
public sealed class ChapterData : SimpleChapterData<ChapterConfig, ChapterData>;
