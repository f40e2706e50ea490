/*
 * Plays through three prompts with taps and keys as a player would: the introduction before the
 * first battle, the question for a rating and the help window. The tests enter with a new or a mid
 * sample player, let game time pass with Play or PlayUntil, and then read the top window and the
 * shared state in Hub, Main and Time.
 */
namespace Game.Tests.UI;

public sealed class PromptTests : GameTest
{
    public PromptTests() => ReadsPrompts = true;

    [Fact]
    public void The_first_battle_waits_until_the_introduction_is_read()
    {
        SamplePlayer.New.Enter();
        var window = Open<GameIntroduceWindow>();
        Play(1);
        Press(Key.Escape);
        Assert.Equal(GameIntroduceWindowStatus.Stay, window.Status);
        Tap(window.mainNode);
        // Thirty seconds at ten frames a second make 300 frames. Even after those the time scale
        // is still 0, so the battle waits for the second tap.
        Play(30, framesPerSecond: 10);
        Assert.Equal((true, 0f, BattleStatus.Anime), (window.viewNode.continueLabel.Visible, Time.Scale, Fight.battleStatus));
        Tap(window.mainNode);
        Assert.Equal((true, 1f), (window.IsDisposed, Time.Scale));
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
    }

    [Theory]
    [InlineData("star3", true)]
    [InlineData("star4", false)]
    public void Few_stars_offer_feedback_and_nobody_is_asked_twice(string star, bool offers)
    {
        EnterAs(SamplePlayer.Mid);
        Hub.playerData.hadPopRateWindow = false;
        Open(new RateWindow());
        Tap(star);
        Tap("rateBtn");
        Assert.Equal((offers, true), (Top is SimpleAlertWindow, Hub.playerData.hadPopRateWindow));
        // The answer has set the flag for three stars as well as for four, so this check must not
        // queue the question again.
        Main.checkPopRateWindow();
        Assert.False(Popups.HadPopupOption(PopupNodeOption.RateShow));
    }

    [Fact]
    public void Help_leads_to_what_is_open_and_stays_for_what_is_not()
    {
        ReadsPrompts = false;
        EnterAs(SamplePlayer.New);
        var window = Open(new HelpWindow());
        Assert.False(window.viewNode.node3.Visible || window.viewNode.node4.Visible);
        Tap(window.viewNode.node1.btn);
        Tap(window.viewNode.node2.btn);
        Play(1);
        Assert.Equal((window, EduTab.None), (Top, Main.uiNode.eduTab));

        Restart();
        EnterAs(SamplePlayer.Mid);
        Tap(Open(new HelpWindow()).viewNode.node1.btn);
        PlayUntil(() => Top == null);
        Assert.Equal(EduTab.Training, Main.uiNode.eduTab);
    }
}
