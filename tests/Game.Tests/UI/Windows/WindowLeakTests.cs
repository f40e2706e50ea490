/*
 * Looks for things that closed windows leave behind. The main test opens and closes each kind a
 * thousand times after a short round that sets the baseline, then compares living objects,
 * pictures, counters and weak references. A second test checks the search itself: it has to find
 * nothing for BusyWindow, which subscribes through scopes, and two events for ForgetfulWindow,
 * which subscribes directly.
 */
using CommonUI;
using SkiaSharp;

namespace Game.Tests.UI;

public sealed class WindowLeakTests : GameTest
{
    private const int Openings = 1000;

    public WindowLeakTests() => EnterBareScreen();

    /// <summary>
    /// The entries are functions, so that the windows are made inside the test. Windows stored here
    /// would be held by the data itself and could not be collected.
    /// </summary>
    public static TheoryData<string, Func<Window>> Kinds => new()
    {
        { "pops up", () => new PlainWindow() },
        { "leaps up", () => new PlainWindow { windowAniType = WindowAniType.Middle } },
        { "at once", () => new PlainWindow { HadPopupAni = false } },
        { "package of its own", () => new GalleryWindow() },
        { "over the battle", () => new ShopWindow() },
        { "alert", () => new SimpleAlertWindow("提示", "內容") },
        { "alert over the battle", () => new BattleAlertWindow("提示", "內容") },
        { "countdown", () => new MaintainWindow("提示", "內容", 1000) },
        { "only to confirm", () => new AlertSurePopupWindow("提示", "內容") },
        { "list, badge, countdown and subscriptions", () => new BusyWindow() },
        { "reward", () => new RewardWindow(new SimpleRewardListConfig()) },
    };

    /// <summary>Checks elements on the screen, timers, packages, pictures, and references to the window.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Opening_and_closing_leaves_nothing_behind(string kind, Func<Window> make)
    {
        // The first round loads what is kept for later use. Its third window is also drawn, so its
        // pictures are in the baseline too.
        OpenAndClose(make, 3);
        Play(1);
        var (before, pictures) = (Living.Count(), Living.CountPictures());
        var windows = OpenAndClose(make, Openings);
        Play(1);
        Assert.Equal(before, Living.Count());
        // Pictures may become fewer, since some can be released in the long round, but not more.
        Assert.InRange(Living.CountPictures(), 0, pictures);
        // One window may still be alive, for example if something remembers the last one. A real
        // leak would keep hundreds.
        Assert.True(windows.Count(window => window.IsAlive) <= 1, $"somebody holds windows of the kind '{kind}'");
        Assert.Equal((0, 0, 0), (Main.windowCount, Main.pauseCount, Errors.Count));
    }

    [Fact]
    public void The_search_names_the_events_that_hold_a_closed_window()
    {
        // The clean window goes first: whatever the forgetful one leaves behind stays subscribed
        // and would spoil the empty result.
        OpenAndClose(() => new BusyWindow(), 1);
        Assert.Empty(Leaks.Find());
        OpenAndClose(() => new ForgetfulWindow(), 1);
        // Cuts each line before the part that names the window's handler, so the test depends on
        // the events and not on the names of lambdas.
        Assert.Equal(
            ["EducationData.changeResourceEvent", "PlayerData.updateShowNameEvent"],
            Leaks.Find().Select(static leak => leak.Split(" holds ForgetfulWindow.")[0]));
    }

    /// <summary>
    /// Without inlining the local variables end with this method, so no leftover reference in the
    /// caller's frame keeps a window alive.
    /// </summary>
    [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
    private static List<WeakReference> OpenAndClose(Func<Window> make, int times)
    {
        List<WeakReference> windows = [];
        for (var i = 0; i < times; i++)
        {
            var window = make();
            windows.Add(new WeakReference(window));
            Popups.ShowWindow(window);
            // Gives the window 0.8 seconds to open, and the two frames after closing give it 0.5
            // seconds to go. The slowest animation would otherwise still run at the check for
            // disposal.
            for (var frames = 0; frames < 8; frames++)
                GameLoop.Frame(0.1);
            if (i % 250 == 2)
                Draw();
            // Every third window skips the closing animation, so both ways of closing have to
            // clean up.
            if (i % 3 == 0)
                window.HideImmediately();
            else
                window.Hide();
            GameLoop.Frame(0.1);
            GameLoop.Frame(0.4);
            Assert.True(window.IsDisposed);
        }

        return windows;
    }

    /// <summary>Draws a frame, because pictures are only loaded when they are drawn.</summary>
    private static void Draw()
    {
        using var surface = SKSurface.Create(new SKImageInfo(300, 534));
        // Fits 1500 by 2670 units into 300 by 534 pixels, which keeps the drawing cheap.
        surface.Canvas.Scale(0.2f);
        GameLoop.Draw(new Canvas(surface.Canvas));
    }

    private sealed class PlainWindow : PopupWindow<HelpMainNode>;

    /// <summary>
    /// Uses a timer, a badge, two events and a list with bound rows, and takes none of them back
    /// itself: that is left to the scopes of the window and the rows.
    /// </summary>
    private sealed class BusyWindow : BattleWindow<RewardStateMainNode, RewardStateNode>
    {
        protected override void OnInit()
        {
            base.OnInit();
            var seconds = 0;
            Scope.EverySecond(() => viewNode.titleLabel.Text = $"{seconds++}");
            Scope.BindBadge(RedPointKey.Mail, badge => viewNode.btn.Greyed = !badge.isRedPoint);
            Scope.Listen(educationData, it => it.changeResourceEvent += _ => reloadList());
            // The handlers and the row bindings lead back to this window, so a single one that
            // outlived its scope would keep the window in memory.
            Scope.Listen(educationNode, it => it.changeBattleModeEvent += reloadList);
            reloadList();
        }

        /// <summary>
        /// Runs again on each of the two events. The rows bind through their own scope, so that
        /// filling the list again replaces their bindings instead of adding to them.
        /// </summary>
        private void reloadList() => viewNode.list.Fill([Resource.Gold, Resource.Gem], (RewardStateCellNode row, int resource) =>
            row.Scope.BindResource(resource, () => row.descLabel1.Text = $"{educationData.resourceCount(resource)}"));
    }

    private sealed class ForgetfulWindow : BattleWindow<HelpMainNode>
    {
        protected override void OnInit()
        {
            base.OnInit();
            var heard = 0;
            // Subscribes without a scope and never unsubscribes, on purpose. This lambda uses a
            // local variable and the window, so it reaches the window through a closure, while
            // CloseBtnEvent below has the window itself as its target. The search has to find
            // both.
            educationData.changeResourceEvent += _ => Name = $"{heard++}";
            educationData.playerData.updateShowNameEvent += CloseBtnEvent;
        }
    }

    private sealed class GalleryWindow : PopupWindow<GalleryUI.Equipment>;

    private sealed class ShopWindow : BattleWindow<HelpMainNode>
    {
        public override int showResource => 2;
    }
}
