/*
 * Checks the main screen that the base class builds: starting and stopping the automatic fight, a
 * closed tab, the back key and pausing. Tests wait for a state with PlayUntil before they tap, or
 * let a fixed time pass where a window opens or closes.
 */
using Game.App;
using Game.Battle;
using Game.Screens;
using Game.UI;
using Game.UI.Common;

namespace Game.Tests.Screens;

public sealed class MainScreenTests : MainScreen
{
    [Fact]
    public void The_fight_begins_at_once_and_the_hero_fights_when_he_is_let()
    {
        PlayUntil(() => Fight.battleStatus == BattleStatus.WaveStay);
        Tap(Main.battleUINode.autoAttackNode);
        Assert.True(Fight.autoAttacking);
        var hits = 0;
        Fight.foeChangeHealthEvent += (_, _, _, _, _) => hits++;
        PlayUntil(() => hits > 0);
        // A punch by hand ends the automatic fight that the first tap switched on.
        Tap(Main.battleUINode.rightPunchBtn);
        Assert.False(Fight.autoAttacking);
        // The base class merely collects errors, so a test that cares about them has to ask.
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_tab_that_is_closed_says_why()
    {
        Tap(Main.uiNode.tabNode.tabBtn5);
        Assert.Contains("5", Told);
        Assert.Equal(EduTab.None, Main.uiNode.eduTab);
    }

    [Fact]
    public void The_back_key_asks_before_it_ends_the_game()
    {
        PressBack();
        Assert.IsType<BattleAlertWindow>(PopupManager.Instance.GetTopWindow());
        Play(0.5);
        PressBack();
        // The window gets a second to close before the check.
        Play(1);
        Assert.Null(PopupManager.Instance.GetTopWindow());
    }

    [Fact]
    public void The_game_stands_as_long_as_anybody_wants_it_to()
    {
        Main.increasePauseCount();
        Main.increasePauseCount();
        // One of the two requests remains, so the pause holds until the second is given back too.
        Main.decreasePauseCount();
        Assert.True(Main.paused);
        Main.decreasePauseCount();
        Assert.Equal((false, 1f), (Main.paused, Engine.Time.Scale));
    }
}
