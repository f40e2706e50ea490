using Game.Meta.Chapters;

namespace Game.Battle.Stages;

// TODO: stages - its waves
public sealed class TestChapterConfig : SimpleChapterConfig;
