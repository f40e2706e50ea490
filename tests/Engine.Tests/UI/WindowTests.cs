/*
 * Checks the life of windows: when they get their content, what showing and hiding them calls, and
 * where the dark layer stands among the children of the root. TestWindow records init, shown and
 * hide in order, and the tests compare that list. SlowSource stands in for a package that is still
 * loading and arrives only when a test calls Finish. One test keeps only a weak reference, to see
 * that the root lets go of a closed window.
 */
using System.Runtime.CompilerServices;
using Engine.UI;

namespace Engine.Tests.UI;

/// <summary>Windows and the dark layer below them.</summary>
public class WindowTests
{
    [Fact]
    public void The_content_of_a_window_is_there_when_show_returns()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var window = new TestWindow("A") { Modal = true };

        window.Show();

        Assert.NotNull(window.Content);
        // With no source to wait for, both steps happen within Show, before any frame has run.
        Assert.Equal(["init", "shown"], window.Steps);
    }

    [Fact]
    public void Hiding_twice_hides_once()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var window = new TestWindow("A");
        window.Show();

        window.HideImmediately();
        window.HideImmediately();

        Assert.Equal(["init", "shown", "hide"], window.Steps);
    }

    [Fact]
    public void Hiding_a_window_that_still_loads_cancels_it()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var (slow, window) = (new SlowSource(), new TestWindow("A") { Modal = true });
        window.AddSource(slow);
        window.Show();
        // The dark layer is there while the window still loads, before any of the window's own
        // steps.
        Assert.Same(stage.Root.ModalLayer, stage.Root.GetChildAt(0));

        window.HideImmediately();
        // The source answers although it was cancelled. The window must ignore this late answer:
        // its only step stays "hide", without "init" or "shown".
        slow.Finish();
        Assert.Equal((1, "hide"), (slow.Cancelled, Assert.Single(window.Steps)));

        // Finish has set this to true, and the window must have something to wait for again when
        // it is shown the second time.
        slow.loaded = false;
        window.Show();
        slow.Finish();
        Assert.Equal(["hide", "init", "shown"], window.Steps);
    }

    [Fact]
    public void The_dark_sheet_moves_under_the_next_window_and_keeps_its_opacity()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var windows = new[] { new TestWindow("A") { Modal = true }, new TestWindow("A") { Modal = true }, new TestWindow("A") { Modal = true } };
        foreach (var window in windows)
            window.Show();
        stage.Root.ModalLayer.Alpha = 0.3f;
        // The layer lies directly below the topmost modal window: two windows, then the layer at
        // index 2, then the third window.
        Assert.Equal(2, stage.Root.GetChildIndex(stage.Root.ModalLayer));

        stage.Root.CloseWindow(windows[2], dispose: true);

        // With the top window gone, the layer moves down from index 2 to 1, below the window that
        // is now the topmost.
        Assert.Equal([windows[0], stage.Root.ModalLayer, windows[1]], stage.Root.Children);
        Assert.Equal(0.3f, stage.Root.ModalLayer.Alpha);
    }

    [Fact]
    public void A_window_that_closes_beneath_another_is_forgotten()
    {
        using var stage = new UIStage("<component name='A' size='500 500' />");
        var lower = CloseBeneathAnother(stage);
        // Forces a collection, after which the weak reference is dead only if nothing, the root
        // included, still refers to the window.
        GC.Collect();
        Assert.False(lower.IsAlive);
    }

    /// <summary>A method of its own, so that no local variable of the test keeps the window.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference CloseBeneathAnother(UIStage stage)
    {
        var lower = new TestWindow("A") { Modal = true };
        lower.Show();
        // The second window lies on top, so the first one is not the topmost when it is closed.
        new TestWindow("A") { Modal = true }.Show();
        stage.Root.CloseWindow(lower, dispose: true);
        return new WeakReference(lower);
    }

    private sealed class SlowSource : IPackageSource
    {
        private Action? whenLoaded;

        public int Cancelled { get; private set; }

        public string fileName { get; set; } = "";

        public bool loaded { get; set; }

        /// <summary>
        /// Only keeps the callback; nothing is loaded until the test calls Finish.
        /// </summary>
        public void Load(Action callback) => whenLoaded = callback;

        /// <summary>
        /// Counts, but keeps the callback, so that a test can let the source answer after it was
        /// cancelled.
        /// </summary>
        public void Cancel() => Cancelled++;

        public void Finish()
        {
            // Set before the callback, so that whoever is called finds the source loaded. Without
            // an earlier Load there is nobody to call.
            loaded = true;
            whenLoaded?.Invoke();
        }
    }
}
