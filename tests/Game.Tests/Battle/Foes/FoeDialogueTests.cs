/*
 * Follows what foes say during a fight: greetings, a narrator's window, last words, farewells, and
 * lines tied to a stage or a hiding place. A test lets a foe in, takes the last child of
 * dialogNode as its bubble, and waits for the bubble, the talk's status or Fight.pauseTimingCount.
 * A greeting stops the clock and the hero, and both must be released however it ends; last words
 * must not stop them at all.
 */
using EducationUI;
using Game.Tests.Meta;

namespace Game.Tests.Battle;

public sealed class FoeDialogueTests : BattleTest
{
    private const int Chief = 350;
    private const int Toad = 950;

    public FoeDialogueTests() => SetUpFoeFight();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_chief_is_heard_out_and_the_fight_goes_on_however_his_words_end(bool vanishes)
    {
        var chief = Enter(Chief, -2);
        var talk = chief.dialogueObj!;
        PlayUntil(() => talk.currentSpeaker == FoeDialogueSpeaker.Hero);
        // While the hero answers, the clock is stopped once, he can't walk and the chief can't be
        // struck.
        Assert.Equal((1, 0f, false), (Fight.pauseTimingCount, Hero.moveRate, chief.assailable));
        Assert.DoesNotContain(Game.Battle.State.Attack, States);
        var places = (chief.xy, Hero.xy);
        Play(0.5f);
        Assert.Equal(places, (chief.xy, Hero.xy));

        if (vanishes)
            chief.deleteDirty();
        // A chief who vanishes will never attack, so that case waits for his removal. The clock
        // and the hero must be released either way.
        PlayUntil(() => vanishes ? !chief.enable : chief.ins.attackCount > 0);
        Assert.Equal((0, 1f), (Fight.pauseTimingCount, Hero.moveRate));
        Assert.True(vanishes || chief.assailable);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_narrator_has_a_window_that_waits_for_nobody(bool closedByOthers)
    {
        using var closed = new ClosedWindows();
        var talk = Enter(Toad, -6).dialogueObj!;
        var bubble = Main.battleUINode.dialogNode.Children.Last();
        PlayUntil(() => Top is BossDialogueWindow);
        Play(2);
        Assert.Equal((FoeDialogueSpeaker.Background, false), (talk.currentSpeaker, bubble.Visible));

        // The window can also be closed from outside. The talk must then go on to the bubble, just
        // as when the window ends by itself.
        if (closedByOthers)
            Popups.HideAllWindow();
        PlayUntil(() => bubble.Visible);
        Assert.Null(Top);
        PlayUntil(() => Fight.pauseTimingCount == 0);
        Assert.Equal(("", talk), (closed.Kept(), talk.enemy.dialogueObj));
    }

    [Fact]
    public void What_was_said_is_remembered_after_a_restart_unless_nobody_says_it_any_more()
    {
        var said = FoeDialogueDataHandler.Instance.dataRoot;
        // The save knows two greetings of the chief, a line that no config has any more, and
        // nothing of the toad, whose first dialogue is therefore still the narrator's.
        Armoury.Reload(said, Armoury.Parse("""{"unitDialogues": {"350": {"prepare1": {"triggerCount": 2}, "gone": {"triggerCount": 7} } } }"""));
        Assert.Equal(FoeDialogueSpeaker.Background, said.unitDialogues[Toad]["prepare1"]!.currentDialogue()![0].speaker);
        Enter(Chief, -6);
        Enter(Toad, 6);
        Play(2);

        var saved = Armoury.Saved(said);
        Assert.DoesNotContain("gone", JsonParse.SerializeObject(saved));
        Armoury.Reload(said, saved);
        // Two from the save and one from his entrance just now make 3.
        Assert.Equal(3, said.unitDialogues[Chief]["prepare1"]!.triggerCount);
        // The toad's entrance was counted as well, so its next dialogue is another one, which it
        // opens itself.
        Assert.Equal(FoeDialogueSpeaker.Boss, said.unitDialogues[Toad]["prepare1"]!.currentDialogue()![0].speaker);
    }

    [Fact]
    public void Last_words_stay_until_they_are_read_but_hold_nobody_up()
    {
        var chief = Enter(Chief, -6);
        var bubble = Main.battleUINode.dialogNode.Children.Last();
        // Waits until the greeting is over and he can be struck, so that the bubble seen next
        // belongs to his last words.
        PlayUntil(() => chief is { assailable: true, dialogueObj.status: FoeDialogueStatus.Sleep });
        Strike(chief, 1, 1);
        PlayUntil(() => bubble.Visible);
        Assert.Equal((1f, 0), (Hero.moveRate, Fight.pauseTimingCount));

        PlayUntil(() => !chief.enable);
        // The bubble outlives the foe here and goes later on its own.
        Assert.True(bubble.Visible);
        PlayUntil(() => bubble.Parent == null);
    }

    [Fact]
    public void Who_leaves_alive_says_why_and_takes_his_words_along()
    {
        var chief = Enter(Chief, -6);
        var bubble = Main.battleUINode.dialogNode.Children.Last();
        PlayUntil(() => chief is { assailable: true, dialogueObj.status: FoeDialogueStatus.Sleep });
        chief.enterLeaveState();
        Play(0.9f);
        Assert.True(bubble.Visible);
        PlayUntil(() => !chief.enable);
        // Unlike last words, a farewell must be gone as soon as the foe is.
        Assert.Null(bubble.Parent);
    }

    [Fact]
    public void Who_wins_after_a_declined_revival_is_quoted_in_the_announcement_that_covers_him()
    {
        var chief = Enter(Chief, -6);
        PlayUntil(() => chief is { assailable: true, dialogueObj.status: FoeDialogueStatus.Sleep });
        Fight.stageObj.quitBattle();
        var news = Main.battleUINode.resetShowNode.tipLabel;
        PlayUntil(() => news.Text.StartsWith("剁三山："));
        // Just two lines: his quoted words, which begin with his name, and one more.
        Assert.Equal(2, news.Text.Split('\n').Length);
    }

    [Theory]
    [InlineData(-6)]
    [InlineData(6)]
    public void Who_speaks_at_the_edge_is_not_covered_by_the_side_buttons(float place)
    {
        Enter(Chief, place);
        var bubble = (HeroDialogNode1)Main.battleUINode.dialogNode.Children.Last();
        PlayUntil(() => bubble.Visible);
        // X is where the pivot lies, so the left edge is X minus the pivot's share of the width:
        // 400 - 0.5 * 300 = 250. Taking the width off the upper bound keeps the right edge 168
        // away from its side too.
        Assert.InRange(bubble.X - bubble.Pivot.X * bubble.Width, 168, Main.battleUINode.Width - 168 - bubble.Width);
    }

    [Theory]
    [InlineData(104, "水開了！")]
    [InlineData(401, "樑上風景不錯。", "灰也不少。")]
    public void A_foe_speaks_in_its_next_stage_and_when_it_comes_out_of_hiding(int kind, params string[] lines)
    {
        var foe = Enter(kind, -6);
        var bubble = (HeroDialogNode1)Main.battleUINode.dialogNode.Children.Last();
        PlayUntil(() => Doing(foe) == Game.Battle.State.Move);
        Strike(foe, 1, 0.6);
        // One bubble shows the lines one after another, so they are awaited in the order given.
        foreach (var line in lines)
            PlayUntil(() => bubble.Visible && bubble.dialogLabel.Text == line, line);
    }
}
