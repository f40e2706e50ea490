namespace Game.Battle;

/// <summary>Loads the chapters in which developers try things out.</summary>
public abstract class TestChapterDataHandler<T>
    : SimpleChapterDataHandler<TestChapterConfigRoot, TestChapterDataRoot, T, TestChapterConfig, TestChapterData>
    where T : TestChapterDataHandler<T>, new();

public sealed class TestChapterDataHandler : TestChapterDataHandler<TestChapterDataHandler>
{
    public override string module => "testChapter";
}
