namespace Game.Battle;

/// <summary>A chapter that only developers see.</summary>
public sealed class TestChapterConfig : ChapterConfig;
