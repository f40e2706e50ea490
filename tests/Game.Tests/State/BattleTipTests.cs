/*
 * Loads three small hints, one of them bound to stage 5, and checks which one the hub offers as
 * the stage rises, and that empty tables give an empty text.
 */
namespace Game.Tests.State;

public sealed class BattleTipTests : GameTest
{
    public BattleTipTests() => WithoutContent();

    [Fact]
    public void Hints_that_the_player_has_not_seen_come_first()
    {
        EmptyTables.Load();
        EmptyTables.Load(ChapterDataHandler.Instance, """{"config":{"1":{"stageLimit":500}}}""");
        EmptyTables.Load(BattleTipDataHandler.Instance, """{"config":{"1":{"desc":"a"},"2":{"desc":"b"},"3":{"desc":"later","stage":5}}}""");
        var hub = new EducationData();
        hub.preload();

        // Which of the two comes first is not fixed, so they are sorted. Once both were seen they
        // may repeat, until stage 5 brings the only unseen one.
        Assert.Equal(["a", "b"], new[] { hub.getBattleTip(), hub.getBattleTip() }.Order());
        Assert.Contains(hub.getBattleTip(), new[] { "a", "b" });
        hub.chapterData!.updateParams(5);
        Assert.Equal("later", hub.getBattleTip());
    }

    [Fact]
    public void Without_hints_nothing_is_said()
    {
        EmptyTables.Load();
        Assert.Equal("", new EducationData().getBattleTip());
    }
}
