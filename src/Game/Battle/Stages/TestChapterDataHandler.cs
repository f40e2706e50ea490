using Game.Data;

namespace Game.Battle.Stages;

/// <summary>Chapters for trying things out.</summary>
public sealed class TestChapterDataHandler : TestChapterDataHandler<TestChapterDataHandler>
{
    public override string module => "testChapter";
}
