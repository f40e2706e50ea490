using Game.Battle.Stages;

namespace Game.Data;

/// <summary>Chapters for trying things out.</summary>
public abstract class TestChapterDataHandler<T>
    : SimpleChapterDataHandler<TestChapterConfigRoot, TestChapterDataRoot, T, TestChapterConfig, TestChapterData>
    where T : TestChapterDataHandler<T>, new();
