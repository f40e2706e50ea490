/*
 * Tests how windows over the battle pause it, darken it, follow one another and show a resource
 * beside them. A ShopWindow with a settable pause type and resource is shown through Popups, and
 * Play moves its animations on. The tests then compare two counters: pauseBattleCount, which rises
 * with each of two pausing windows, and Main.pauseCount, which stays at 1 for both. Steps shorter
 * than an animation catch the states in between.
 */
using CommonUI;

namespace Game.Tests.UI;

public sealed class BattleWindowTests : GameTest
{
    private const int Gem = Resource.Gem;

    private static readonly RewardChannel Someone = new(RewardChannel.Task);

    public BattleWindowTests() => EnterBareScreen();

    /// <summary>Any number of windows open and close over each other in any order, some of them before they are open.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void The_battle_stands_exactly_while_a_window_wants_it(int seed)
    {
        // A fixed seed repeats the same course, so a failure can be replayed.
        var random = new Random(seed);
        var pauses = 0;
        var wasPaused = false;
        List<ShopWindow> open = [];
        for (var step = 0; step < 300; step++)
        {
            // With four windows open a step closes one. With none open, the other half of the
            // draws does nothing.
            if (open.Count < 4 && random.Next(2) == 0)
            {
                open.Add(new ShopWindow { Pause = (BattleWindowPauseType)random.Next(3) });
                Popups.ShowWindow(open[^1]);
            }
            else if (open.Count > 0)
            {
                var closing = open[random.Next(open.Count)];
                // Takes the window off the list before it closes, so it can't be picked again
                // while its closing animation still runs.
                open.Remove(closing);
                if (random.Next(3) == 0)
                    closing.HideImmediately();
                else
                    closing.CloseBtnEvent();
            }

            // Waits 0, 20 or 40 frames, which is none, a third or two thirds of a second. After no
            // wait the next step can close a window that has not finished opening.
            for (var wait = random.Next(3) * 20; wait > 0; wait--)
            {
                Play(1 / 60.0);
                // Counts the changes from running to paused, not the paused frames.
                pauses += Main.paused && !wasPaused ? 1 : 0;
                wasPaused = Main.paused;
            }
        }

        // Guards the test itself: the zeros below would also hold if the battle had never been
        // paused.
        Assert.True(pauses > 5);
        foreach (var window in open)
            window.CloseBtnEvent();
        Play(1);
        Assert.Equal((0, 0, false, 0), (Main.battleObject.pauseBattleCount, Main.pauseCount, Main.paused, Main.windowCount));
    }

    [Fact]
    public void One_of_two_windows_is_enough_to_hold_the_battle()
    {
        var (below, top) = (new ShopWindow(), new ShopWindow());
        Popups.ShowWindow(below);
        Popups.ShowWindow(top);
        Play(0.6);
        // Both windows are counted in the battle, but together they pause the main screen once.
        // That is why closing the lower one changes 2 to 1 and the battle still stands.
        Assert.Equal((2, 1, true), (Main.battleObject.pauseBattleCount, Main.pauseCount, Main.paused));
        below.CloseBtnEvent();
        Play(1);
        Assert.Equal((1, true), (Main.battleObject.pauseBattleCount, Main.paused));
        top.CloseBtnEvent();
        Play(0.3);
        Assert.True(Main.paused); // for a moment more, in case another window follows
        Play(0.5);
        Assert.Equal((0, false), (Main.battleObject.pauseBattleCount, Main.paused));
    }

    [Fact]
    public void The_hero_fights_on_by_himself_if_the_player_wants_no_pause()
    {
        // The window has the pause type Conditional by default, which gives way to this setting:
        // it isn't counted as a pause, and the hero attacks on his own.
        Main.mainData.settingData.setAutoPause(false);
        Popups.ShowWindow(new ShopWindow());
        Play(1);
        Assert.Equal((0, false, true), (Main.battleObject.pauseBattleCount, Main.paused, Main.battleObject.autoAttacking));
    }

    [Fact]
    public void The_first_window_darkens_the_battle_and_the_last_one_lightens_it()
    {
        Popups.ShowWindow(new ShopWindow());
        Assert.Equal(0, UIRoot.Instance.ModalLayer.Alpha);
        Play(0.1);
        // The sheet fades in, so after 0.1 seconds it has to be somewhere between clear and its
        // final 0.8.
        Assert.InRange(UIRoot.Instance.ModalLayer.Alpha, 0.1f, 0.75f);
        Play(0.5);
        Assert.Equal(0.8f, UIRoot.Instance.ModalLayer.Alpha);

        var second = new ShopWindow();
        Popups.ShowWindow(second);
        Play(0.1);
        // A second window must not start the fade again, which would show as a flash of the bright
        // battle.
        Assert.Equal(0.8f, UIRoot.Instance.ModalLayer.Alpha);
        Play(0.6);
        second.CloseBtnEvent();
        Play(0.3);
        Assert.Equal(0.8f, UIRoot.Instance.ModalLayer.Alpha);

        // A new window that opens while the last one closes stays in front of a dark battle.
        ((ShopWindow)Popups.GetTopWindow()!).CloseBtnEvent();
        // Short enough that the last window is still closing when the new one is shown.
        Play(0.05);
        Popups.ShowWindow(new ShopWindow());
        Play(1);
        Assert.Equal(0.8f, UIRoot.Instance.ModalLayer.Alpha);
        ((ShopWindow)Popups.GetTopWindow()!).CloseBtnEvent();
        Play(0.15);
        Assert.Equal(0, UIRoot.Instance.ModalLayer.Alpha);
    }

    [Fact]
    public void A_window_leads_back_to_the_one_before()
    {
        var before = new ShopWindow();
        var window = new ShopWindow { nextWindow = before };
        Popups.ShowWindow(window);
        Play(0.6);
        // Closing a window shows its nextWindow, which is then marked as having had a window
        // before it.
        window.CloseBtnEvent();
        Play(0.6);
        Assert.Equal((before, true, true), (Popups.GetTopWindow(), before.hadPreviousWindow, window.IsDisposed));
    }

    [Fact]
    public void The_resource_beside_a_window_is_always_right()
    {
        Main.mainData.addGem(12345, Someone);
        var window = new ShopWindow { Resource = Gem };
        Popups.ShowWindow(window);
        Play(0.6);
        // Single also fails if there are two counters.
        var counter = UIRoot.Instance.Children.OfType<EducationUI.BattleResourceNode>().Single();
        Assert.Equal(("12.3K", 1f), (counter.countLabel.Text, counter.Alpha));
        // 12345 - 12338 leaves 7, which is shown in full without the K. The gold that follows must
        // not change the text, because the counter stands for gems.
        Main.mainData.costResource(Gem, 12338, Someone);
        Main.mainData.addGold(100, Someone);
        Assert.Equal("7", counter.countLabel.Text);

        // Its right edge stands over that of the window, clear of the close button.
        var frame = window.mainNode!.adapterNode.mainNode;
        // The lower right corner of the counter in root coordinates, to compare with the upper
        // right corner of the frame.
        var corner = counter.ToRoot(counter.Size);
        Assert.Equal(frame.ToRoot(new(frame.Width, 0)).X, corner.X);
        Assert.InRange(frame.ToRoot(default).Y - corner.Y, 32, 64);
        window.HideImmediately();
        Assert.True(counter.IsDisposed);
        // Changes the gems once more after the counter is gone, so a handler that it left behind
        // would run here.
        Main.mainData.addGem(1, Someone);
    }

    private sealed class ShopWindow : BattleWindow<HelpMainNode>
    {
        public BattleWindowPauseType Pause { get; init; } = BattleWindowPauseType.Conditional;

        public int Resource { get; init; } = -1;

        public override BattleWindowPauseType pauseType => Pause;

        public override int showResource => Resource;
    }
}
