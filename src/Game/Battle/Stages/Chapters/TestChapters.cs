/*
 * Binds the generic chapter classes to their own config, progress and root types under the module
 * name "testChapter", apart from the main line's "chapter". On each value update the data root
 * links its chapters back to itself.
 */
namespace Game.Battle;

// Chapters in which developers try things out. Players never see them, and the table is empty.

public sealed class TestChapterConfig : ChapterConfig;

public sealed class TestChapterConfigRoot : SimpleChapterConfigRoot<TestChapterConfig>;

public sealed class TestChapterData : SimpleChapterData<TestChapterConfig, TestChapterData>
{
    /// <summary>
    /// Null until the root's updateValue has set it, although the type does not say so.
    /// </summary>
    public TestChapterDataRoot dataRoot { get; internal set; } = null!;
}

public sealed class TestChapterDataRoot : SimpleChapterDataRoot<TestChapterConfig, TestChapterData, TestChapterConfigRoot>
{
    protected override void updateValue()
    {
        // Runs first, so that the links go to the chapters that dataList holds after the update.
        base.updateValue();
        foreach (var chapter in dataList)
            chapter.dataRoot = this;
    }
}

public abstract class TestChapterDataHandler<T>
    : SimpleChapterDataHandler<TestChapterConfigRoot, TestChapterDataRoot, T, TestChapterConfig, TestChapterData>
    where T : TestChapterDataHandler<T>, new();

public sealed class TestChapterDataHandler : TestChapterDataHandler<TestChapterDataHandler>
{
    public override string module => "testChapter";
}
