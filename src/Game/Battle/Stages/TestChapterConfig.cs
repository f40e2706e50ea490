namespace Game.Battle.Stages;

// TODO: stages
public sealed class TestChapterConfig : ChapterConfig;
