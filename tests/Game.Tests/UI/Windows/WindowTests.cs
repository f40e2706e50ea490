/*
 * Follows popup windows through their life: opening, lying over each other, closing by button or
 * back key, and being disposed. Most tests show a BagWindow, which counts how often it is
 * uncovered and can refuse the back key, and move time on by steps that end just before or just
 * after an animation. They check the window along with shared counters in Main and Global, the
 * dark sheet in UIRoot, and the notifications that a WindowNews has recorded.
 */
using CommonUI;

namespace Game.Tests.UI;

public sealed class WindowTests : GameTest
{
    private readonly WindowNews news;

    public WindowTests()
    {
        EnterBareScreen();
        news = new WindowNews();
        AtEnd(news.StopListening);
    }

    [Fact]
    public void A_window_opens_counts_itself_and_closes_for_good()
    {
        var window = new BagWindow();
        var heard = 0;
        window.onShownEvent += () => heard++;
        // Adds 10 where the other handler adds 1, so the final 11 proves that both ran, and once
        // each.
        window.removedFromStageEvent += () => heard += 10;
        Popups.ShowWindow(window);
        Assert.NotNull(window.mainNode);
        // While it opens, the window can't be touched. It lowers multiTouchCount by one and must
        // give that back when it closes, hence the 0 at the end.
        Assert.Equal((1, false, true, -1), (Main.windowCount, window.Touchable, window.ProhibitAppQuit, Global.Instance.multiTouchCount));

        // The opening takes 7/24 seconds, about 0.292, so at 0.25 nobody has been told yet and at
        // 0.35 it is done.
        Play(0.25);
        Assert.Equal(0, heard);
        Play(0.1);
        Assert.Equal((1, Vector2.One, 1f, true, true), (heard, window.Scale, window.Alpha, window.OnShowWindow, window.CanQuit()));
        Assert.Equal(["PopupWindowOnShowNotification HelpMainNode"], news.Take());

        Tap(window.mainNode!.adapterNode.mainNode.closeButton);
        // From the tap on, the window refuses to quit although it is still on the screen, so a
        // back key can't close it twice.
        Assert.True(window.IsShowing && !window.CanQuit());
        Play(0.15);
        Assert.True(window.IsDisposed && window.hadHideImmediately);
        Assert.Equal((11, 0, 0), (heard, Main.windowCount, Global.Instance.multiTouchCount));
        // Take has emptied the record before, so these three belong to the closing alone, and
        // their order counts.
        Assert.Equal(
            ["PopupWindowWillHideNotification HelpMainNode", "BackHomeGuideCheckNotification", "PopupWindowOnHideNotification HelpMainNode"], news.Take());
    }

    [Theory]
    [InlineData(WindowAniType.Normal, 7 / 24.0, 0.125)]
    [InlineData(WindowAniType.Small, 7 / 24.0, 0.125)]
    [InlineData(WindowAniType.Middle, 0.5, 1 / 3.0)]
    [InlineData(WindowAniType.Full, 7 / 24.0, 0.125)]
    public void Every_animation_ends_where_the_window_belongs(WindowAniType type, double opening, double closing)
    {
        // Windows open over a paused battle, so their animations must not depend on the time
        // scale.
        Time.Scale = 0; // the battle stands, windows don't
        var window = new BagWindow { windowAniType = type };
        Popups.ShowWindow(window);
        Assert.Equal((float)opening, window.DoShowAnimationTime, 0.001f);
        // Stops 0.03 seconds before the end and then goes 0.04 past it, which pins the length of
        // the animation from both sides.
        Play(opening - 0.03);
        Assert.False(window.OnShowWindow);
        Play(0.07);
        Assert.Equal((true, Vector2.Zero, Vector2.One, 1f), (window.OnShowWindow, window.Position, window.Scale, window.Alpha));

        window.CloseBtnEvent();
        Play(closing - 0.03);
        Assert.True(window.IsShowing);
        Play(0.07);
        Assert.True(window.IsDisposed);
    }

    [Fact]
    public void Three_windows_lie_over_each_other_and_the_sheet_follows_the_top_one()
    {
        var windows = new[] { new BagWindow(), new BagWindow { BackgroundAlpha = 0.5f }, new BagWindow() };
        foreach (var window in windows)
        {
            Popups.ShowWindow(window);
            Play(0.4);
        }

        Assert.Equal((windows[2], windows[1]), (Popups.GetTopWindow(), Popups.GetSecondWindow()));
        Assert.Equal(0.8f, UIRoot.Instance.ModalLayer.Alpha);
        windows[2].CloseBtnEvent();
        // Both hold at once, with no frame played: the sheet takes the 0.5 of the window below as
        // soon as the top one starts to close, and that window is told that it is uncovered.
        Assert.Equal((0.5f, 1), (UIRoot.Instance.ModalLayer.Alpha, windows[1].Uncovered));
        Play(0.2);
        // The sheet has to lie directly beneath the top window; any higher and it would darken the
        // window itself.
        Assert.Equal(UIRoot.Instance.GetChildIndex(windows[1]) - 1, UIRoot.Instance.GetChildIndex(UIRoot.Instance.ModalLayer));
        Assert.Equal((2, windows[1]), (Main.windowCount, Popups.GetTopWindow()));

        windows[0].CloseBtnEvent();
        // The lowest window closes here, which must not move or change the sheet of the top one.
        Assert.Equal(0.5f, UIRoot.Instance.ModalLayer.Alpha);
        // Clears the stack without an animation: the count is 0 right away, although windows[0]
        // had only begun to close.
        windows[1].ClosePopupWindow(cleanStack: true, checkPopup: true);
        Assert.Equal((0, null), (Main.windowCount, Popups.GetTopWindow()));
    }

    [Fact]
    public void What_an_opaque_window_covers_is_not_drawn()
    {
        var (below, middle, top) = (new BagWindow(), new BagWindow(), new BagWindow());
        foreach (var window in (BagWindow[])[below, middle, top])
            Popups.ShowWindow(window);
        // Declares the top window opaque. The windows below are hidden once it has opened, since
        // they can't be seen through it.
        top.HasBackgroundAlphaChannel = false;
        Play(0.4);
        Assert.Equal((false, false, true), (below.mainNode!.Visible, middle.mainNode!.Visible, top.mainNode!.Visible));

        top.CloseBtnEvent();
        // They have to come back when the closing starts, not when it ends, because the shrinking
        // window no longer covers them.
        Assert.True(below.mainNode.Visible && middle.mainNode.Visible);
    }

    [Fact]
    public void The_back_key_closes_one_window_after_the_other()
    {
        var (below, top) = (new BagWindow(), new BagWindow());
        Popups.ShowWindow(below);
        Play(0.4);
        Popups.ShowWindow(top);
        // The key is pressed while the window opens. It has no effect then, and it isn't
        // remembered for later either.
        Main.onClickQuitButton();
        Play(0.4);
        Assert.True(top.IsShowing); // it was still opening

        Main.onClickQuitButton();
        // The second press falls into the closing animation and must not pass through to the
        // window below.
        Main.onClickQuitButton();
        Play(0.2);
        Assert.True(top.IsDisposed && below.IsShowing);
        below.MayClose = false;
        // A window whose CanAppQuit is false blocks the key, and nothing beneath or behind it
        // reacts.
        Main.onClickQuitButton();
        Play(0.2);
        Assert.True(below.IsShowing);
        below.MayClose = true;
        Main.onClickQuitButton();
        Play(0.2);
        Assert.True(below.IsDisposed);

        // With no window left the key asks whether to quit. Cancelling has to close the question
        // and leave the game running.
        Main.onClickQuitButton();
        Play(0.6);
        var question = Assert.IsType<BattleAlertWindow>(Popups.GetTopWindow());
        Tap(question.CancelButton);
        Play(0.3);
        Assert.False(GameLoop.HasQuit);
        Assert.Null(Popups.GetTopWindow());
    }

    [Fact]
    public void Who_waits_for_a_window_also_hears_of_its_end_by_the_back_key()
    {
        var (window, heard) = (new BagWindow(), false);
        window.addRemovedFromStageEvent(() => heard = true);
        Open(window);
        Main.onClickQuitButton();
        PlayUntil(() => window.IsDisposed);
        Assert.True(heard);
    }

    [Fact]
    public void The_back_key_still_works_when_a_window_had_more_to_say_before_it_closes()
    {
        Popups.ShowWindow(new RewardWindow(new SimpleRewardListConfig()) { needState = true });
        Play(0.6);
        // The first press closes the reward, but needState makes it go on to a second window. The
        // next press shows that the key isn't left blocked by that detour.
        Main.onClickQuitButton();
        Play(0.6);
        Assert.IsType<RewardStateWindow>(Popups.GetTopWindow());
        Main.onClickQuitButton();
        Play(0.6);
        Assert.Null(Popups.GetTopWindow());
    }

    [Fact]
    public void A_notch_stays_free()
    {
        Global.Instance.isBang = true;
        var window = new BagWindow();
        Popups.ShowWindow(window);
        var adapter = window.mainNode!.adapterNode;
        // With a notch 132 units stay free above and 102 below, so 2668 - 132 - 102 = 2434 are
        // left for the content. The window itself still fills the root.
        Assert.Equal((UIRoot.Instance.Size, new Vector2(0, 132), 2668f - 132 - 102), (window.Size, adapter.Position, adapter.Height));

        // Without the check the content takes the full size in spite of the notch.
        var whole = new BagWindow { NeedCheckIsBang = false };
        Popups.ShowWindow(whole);
        Assert.Equal(UIRoot.Instance.Size, whole.mainNode!.adapterNode.Size);
    }

    [Fact]
    public void A_window_outlives_the_main_screen()
    {
        var window = new BagWindow();
        Popups.ShowWindow(window);
        Play(0.4);
        // Sets the window count to 0 while the window is still open. Closing it afterwards must
        // not count down again to -1.
        Main.stop();
        Assert.Equal(0, Main.windowCount);
        window.CloseBtnEvent();
        Play(0.2);
        Assert.True(window.IsDisposed);
        Assert.Equal((0, 0), (Main.windowCount, Errors.Count));
    }

    [Fact]
    public void A_window_that_never_opened_lets_go_of_nothing()
    {
        var users = CacheManager.PackageUserCount;
        // Dispose without a ShowWindow has nothing to give back. Doing it anyway would raise
        // multiTouchCount to 1 or release a package that others use.
        new BagWindow().Dispose();
        Assert.Equal((0, 0, users), (Main.windowCount, Global.Instance.multiTouchCount, CacheManager.PackageUserCount));
    }

    [Fact]
    public void A_window_waits_for_its_packages_unless_it_is_closed_before()
    {
        var (window, closed) = (new LateWindow(), new LateWindow());
        Popups.ShowWindow(window);
        Popups.ShowWindow(closed);
        Assert.Null(window.mainNode);
        // Closes one window while its package is still loading. When the load ends, this window
        // must not build its content, and the count stays at 1 for the other.
        closed.HideImmediately();
        PlayUntil(() => window.mainNode != null);
        Assert.Equal((null, 1), (closed.mainNode, Main.windowCount));
        window.HideImmediately();
        // Both windows used the package, so it is gone only after each has given it back.
        Assert.False(UIPackages.IsLoaded("GalleryUI"));
    }

    private sealed class BagWindow : PopupWindow<HelpMainNode>
    {
        public int Uncovered { get; private set; }

        public bool MayClose { get; set; } = true;

        public override bool CanAppQuit => MayClose;

        /// <summary>
        /// Counts the calls, which come when the window above starts to close.
        /// </summary>
        public override void reloadTopResource() => Uncovered++;

        protected override void OnInit()
        {
            base.OnInit();
            // The button belongs to mainNode, which exists when OnInit runs but not yet in the
            // constructor.
            mainNode!.adapterNode.mainNode.closeButton.Clicked.Add(CloseBtnEvent);
        }
    }

    private sealed class LateWindow : PopupWindow<HelpMainNode>
    {
        /// <summary>
        /// Not synced, so the package arrives some frames later and the window has to wait for it.
        /// </summary>
        private readonly BaseUISource source = new(synced: false, "GalleryUI");

        public LateWindow() => AddSource(source);

        public override void Dispose()
        {
            base.Dispose();
            // The window made this source itself, so it also has to release the package.
            source.RemovePackage();
        }
    }
}
