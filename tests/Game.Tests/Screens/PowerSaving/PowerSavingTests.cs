/*
 * Tests the dark screen that takes over when the player leaves the battle alone: when it comes,
 * what it shows, how a swipe or key ends it, and what it does to sound and waiting windows. The
 * constructor enters as a new player before each test. Idle time is fed in through Saver.update,
 * while FallAsleep goes straight to the dark screen. Pull and Finger then send touches through the
 * real input queue.
 */
using Engine.Sound;

namespace Game.Tests.Screens;

public sealed class PowerSavingTests : GameTest
{
    public PowerSavingTests() => EnterAs(SamplePlayer.New);

    private static PowerSavingObject Saver => Main.powerSavingObject!;

    [Fact]
    public void Only_time_in_which_the_player_leaves_the_battle_alone_counts()
    {
        PlayUntil(() => !Main.paused); // the introduction has just closed
        // The same 100 idle seconds that bring up the screen in the stage test do nothing while
        // the setting is off.
        Saver.update(100);
        Assert.False(Saver.isShown); // he has not asked for it
        Main.mainData.setPowerSavingSetting(true);
        Saver.update(50);
        Tap(Main.battleUINode.leftPunchBtn);
        Saver.update(50);
        Press(Key.None); // one that only the window knows, such as F11
        Frames(1);
        Saver.update(50);
        // Time under the store tab must not count, yet the 50 seconds since the key press must be
        // kept: with the 10 further down they are enough.
        Main.uiNode.eduTab = EduTab.Store;
        Saver.update(50);
        Main.uiNode.eduTab = EduTab.None;
        PlayUntil(() => !Main.paused);
        Assert.False(Saver.isShown);

        Saver.update(10);
        Play(1.1);
        // The fight has to go on by itself behind the dark screen, which shows the new player's
        // stage 1.
        Assert.Equal((PowerSavingStatus.Stay, true, "1"), (Saver.status, Fight.autoAttacking, Saver.node.stageLabel.Text));
        Assert.Matches(@"^\d\d:\d\d$", Saver.node.timeLabel.Text);
    }

    [Fact]
    public void A_fight_against_the_clock_stays_in_sight_to_its_end()
    {
        PlayUntil(() => !Main.paused);
        Main.mainData.setPowerSavingSetting(true);
        // Setting and idle time are alike for both stages, so only the stage can make the
        // difference between 10 and 11.
        DevSteps.GoToStage(10);
        Saver.update(100);
        Assert.False(Saver.isShown);
        DevSteps.GoToStage(11);
        Saver.update(100);
        Assert.True(Saver.isShown);
    }

    [Fact]
    public void A_short_swipe_lets_the_dark_come_back_and_a_long_one_ends_it()
    {
        FallAsleep();
        // The finger is still down here. Part of the way already lifts the dark and ends the
        // saving mode, and letting go at 250 brings both back.
        Pull(250);
        Assert.Equal(0.35f, Saver.node.Alpha, 0.01f);
        Assert.False(PowerSavingManager.PowerSaveMode);
        Finger(InputKind.TouchEnded, 250);
        Play(1.1);
        Assert.Equal((1, true), (Saver.node.Alpha, PowerSavingManager.PowerSaveMode));

        // At 510 the screen ends while the finger is still down, without a release.
        Pull(510);
        Assert.Equal((false, false), (Saver.node.Visible, PowerSavingManager.PowerSaveMode));
    }

    [Fact]
    public void It_tells_of_a_defeat_for_five_minutes_unless_the_game_stands()
    {
        FallAsleep();
        Saver.onHeroDead();
        Assert.Equal("defeated", Saver.node.status.SelectedPage);
        // A pause covers the defeat but does not clear it: the page returns to "defeated" once the
        // pause count is back.
        Main.increasePauseCount();
        Assert.Equal("pause", Saver.node.status.SelectedPage);
        Main.decreasePauseCount();
        // 299 + 1 = 300 seconds, and the limit itself already counts as over.
        Saver.update(299);
        Assert.Equal("defeated", Saver.node.status.SelectedPage);
        Saver.update(1);
        Assert.Equal("normal", Saver.node.status.SelectedPage);
    }

    [Fact]
    public void The_silence_outlasts_neither_the_main_screen_nor_the_program()
    {
        FallAsleep();
        Assert.Equal(0, UIDefaults.SoundVolume);
        // Only the volume is turned down. The player's own sound switches must stay on, or the
        // silence would be kept as his choice.
        Assert.True(SoundManager.getSFXSwitchSetting() && SoundManager.getMusicSwitchSetting());
        Main.stop();
        Assert.Equal(1, UIDefaults.SoundVolume);
    }

    [Fact]
    public void The_music_is_back_with_the_player()
    {
        GameSoundManager.startConfigAll(); // as the loading screen does
        FallAsleep();
        Assert.Null(AudioPlayer.Music);
        Pull(510);
        PlayUntil(() => AudioPlayer.Music == CommonDefine.EducationBGM);
    }

    [Fact]
    public void The_back_key_ends_it_and_asks_nothing()
    {
        FallAsleep();
        Press(Key.Escape);
        Assert.False(Saver.isShown);
        Assert.Null(PopupManager.Instance.GetTopWindow());
    }

    [Fact]
    public void Windows_that_would_stop_the_battle_wait_until_the_player_is_back()
    {
        FallAsleep();
        Popups.AddPopupOption(PopupNodeOption.ShowMailWindow);
        // Nothing opens now, but the option must stay in the queue: after the swipe the window
        // comes without a second trigger.
        Popups.TriggerPopupOption();
        Assert.Null(Top);
        Pull(510);
        Open<MailWindow>();
    }

    [Fact]
    public void They_also_wait_if_the_screen_stays_bright()
    {
        // The setting is never turned on here, so the screen stays bright, and 125 seconds without
        // input alone hold the window back. One key press releases it.
        Play(125, framesPerSecond: 10);
        Popups.AddPopupOption(PopupNodeOption.ShowMailWindow);
        Popups.TriggerPopupOption();
        Assert.Null(Top);
        Press(Key.Left);
        Open<MailWindow>();
    }

    private static void FallAsleep()
    {
        // Needs neither the setting nor idle time. The wait lets the change finish, so that tests
        // start from a settled dark screen.
        Main.enterPowerSavingMode();
        Play(1.1);
    }

    /// <summary>
    /// Leaves the finger down. A test that wants a release sends TouchEnded itself.
    /// </summary>
    private static void Pull(float far)
    {
        Finger(InputKind.TouchBegan, 0);
        Finger(InputKind.TouchMoved, far);
    }

    private static void Finger(InputKind kind, float x)
    {
        // The distance is in the node's own units and is converted to the screen, so 250 and 510
        // mean the same at any window size. The short play afterwards has each event handled
        // before the next is added.
        Input.Add(new InputEvent(kind) { Position = Saver.node.ToScreen(new Vector2(300 + x, 1500)) });
        Play(0.05);
    }
}
