/*
 * Opens and closes windows of several kinds a thousand times and checks that the game is then as
 * it was before. A short first round sets the baseline, and the long round has to come back to it
 * in living objects, pictures, window and pause counts. Weak references to the windows show
 * whether something still holds them.
 */
using CommonUI;
using SkiaSharp;

namespace Game.Tests.UI;

public sealed class WindowLeakTests : GameTest
{
    private const int Openings = 1000;

    public WindowLeakTests() => EnterBareScreen();

    /// <summary>
    /// Holds factories instead of windows, because the test needs over a thousand of each kind, and
    /// because a window kept in this data would stay alive and count as a leak.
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
        { "reward", () => new RewardWindow(new SimpleRewardListConfig(), null) },
    };

    /// <summary>Neither anything on the screen nor a timer, a package, a picture or somebody who still knows the window.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Opening_and_closing_leaves_nothing_behind(string kind, Func<Window> make)
    {
        // Three openings are enough to reach the Draw at index 2, so whatever loads once and stays
        // is already part of the baseline.
        OpenAndClose(make, 3);
        Play(1);
        var (before, pictures) = (Living.Count(), Living.CountPictures());
        var windows = OpenAndClose(make, Openings);
        Play(1);
        Assert.Equal(before, Living.Count());
        Assert.InRange(Living.CountPictures(), 0, pictures);
        Assert.True(windows.Count(window => window.IsAlive) <= 1, $"somebody holds windows of the kind '{kind}'");
        Assert.Equal((0, 0, 0), (Main.windowCount, Main.pauseCount, Errors.Count));
    }

    /// <summary>
    /// Must not be inlined: the local variable window could then live on in the frame of the test
    /// and keep the last window from being collected.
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
            // Eight frames of 0.1 seconds let the opening finish before the window is closed.
            for (var frames = 0; frames < 8; frames++)
                GameLoop.Frame(0.1);
            // Draws at 2, 252, 502 and 752 of a thousand, which covers windows that close at once
            // (252 is divisible by 3) and windows that close with Hide.
            if (i % 250 == 2)
                Draw();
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

    /// <summary>Pictures are only loaded when somebody looks.</summary>
    private static void Draw()
    {
        using var surface = SKSurface.Create(new SKImageInfo(300, 534));
        // At a scale of 0.2 the small surface takes in 1500 by 2670 units of the screen.
        surface.Canvas.Scale(0.2f);
        GameLoop.Draw(new Canvas(surface.Canvas));
    }

    private sealed class PlainWindow : PopupWindow<HelpMainNode>;

    private sealed class GalleryWindow : PopupWindow<GalleryUI.Equipment>;

    private sealed class ShopWindow : BattleWindow<HelpMainNode>
    {
        public override int showResource => 2;
    }
}
