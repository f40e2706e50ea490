/*
 * Ties test chapter data to its configuration; dataRoot is null until set from within the
 * assembly.
 */
using Game.Data.Chapters;

namespace Game.Battle.Stages;

public sealed class TestChapterData : SimpleChapterData<TestChapterConfig, TestChapterData>
{
    public TestChapterDataRoot dataRoot { get; internal set; } = null!;
}
