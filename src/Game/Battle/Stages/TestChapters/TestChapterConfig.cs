namespace Game.Battle;

/// <summary>A chapter that only those who make the game see.</summary>
public sealed class TestChapterConfig : ChapterConfig;
