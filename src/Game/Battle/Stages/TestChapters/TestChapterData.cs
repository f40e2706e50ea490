/*
 * Ties test chapter data to its configuration; dataRoot is null until
 * TestChapterDataRoot.updateValue sets it.
 */
namespace Game.Battle;

public sealed class TestChapterData : SimpleChapterData<TestChapterConfig, TestChapterData>
{
    public TestChapterDataRoot dataRoot { get; internal set; } = null!;
}
