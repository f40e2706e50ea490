namespace Game.Tests.Meta;

public sealed class StoryWindowTests : GameTest
{
    private int calls;

    public StoryWindowTests() => EnterAs(SamplePlayer.New);

    [Fact]
    public void An_adventure_waits_for_an_answer_tells_what_came_of_it_and_gives_that_reward()
    {
        EmptyTables.Load(StageRewardDataHandler.Instance, """
            {"config":{"1":{"rewards":{"1":{"equipmentTryUse2":1},"2":{"gem":7}}}},
            "chose":{"1":{"desc":"?","option":[{"desc":"take {0}"},{"desc":"beg","desc2":"he gives","result":2}]}}}
            """);
        var adventure = Main.mainData.getStageRewardList(false)[0];
        var question = Open(new AdventureChoseWindow(adventure, () => calls++, Fight.popAdventureResultWindow));
        var view = question.mainNode!.adapterNode.mainNode;
        Assert.Equal(("beg", "take " + Main.mainData.equipmentDataRoot.getData(2)!.name), (view.btn1.Text, view.btn2.Text));
        Press(Key.Escape);
        Play(1);
        Assert.Equal((question, true), (Top, Main.battleBlocked));

        Tap(view.btn1);
        Play(1);
        Assert.IsType<AdventureResultWindow>(Top);
        Assert.Equal((true, false), (Main.battleBlocked, adventure.claimed));
        Press(Key.Escape);
        Play(9);
        Assert.Equal((1, true, false, null), (calls, adventure.claimed, Main.battleBlocked, Top));
        Assert.Equal(7, Main.mainData.resourceShowCount(Resource.Gem));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_narrator_is_heard_out_unless_the_player_taps_twice(bool tapsTwice)
    {
        var window = new BossDialogueWindow(() => calls++, new string('山', 20));
        PopupManager.Instance.ShowWindow(window);
        var screen = window.mainNode!;
        Play(0.5);
        Tap(screen);
        if (tapsTwice)
            Tap(screen);
        Play(2);
        Assert.Equal((0, tapsTwice), (calls, window.status == BossDialogueWindowStatus.Over));
        Play(0.5);
        Tap(screen);
        Tap(screen);
        Play(0.5);
        Assert.Equal((1, null), (calls, Top));
    }

    [Fact]
    public void A_new_level_is_not_tapped_away_by_accident()
    {
        var window = Open(new LevelUpRewardWindow(3, () => calls++));
        var button = window.mainNode!.adapterNode.mainNode.btn;
        Tap(button);
        Play(0.5);
        Assert.Equal((0, window), (calls, Top));
        Tap(button);
        Play(0.5);
        Assert.Equal((1, null), (calls, Top));
    }
}
