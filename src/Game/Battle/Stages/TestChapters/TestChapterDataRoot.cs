/*
 * Holds the test chapters and, after each base update, points every one in dataList back to
 * itself.
 */
namespace Game.Battle;

public sealed class TestChapterDataRoot : SimpleChapterDataRoot<TestChapterConfig, TestChapterData, TestChapterConfigRoot>
{
    protected override void updateValue()
    {
        base.updateValue();
        foreach (var chapter in dataList)
            chapter.dataRoot = this;
    }
}
