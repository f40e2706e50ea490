using Engine.Sound;
using Engine.UI;

namespace Engine.Window;

/// <summary>
/// Collects what the game no longer uses, between two frames. The runtime by itself would stop a frame for it, and look through everything too seldom:
/// what a closed window leaves would not make room for the next one.
/// </summary>
internal sealed class Garbage
{
    /// <summary>New bytes after which the latest objects are looked through. The fewer they are, the fewer have to be moved.</summary>
    private const long MostNew = 512 << 10;

    /// <summary>Seconds of a turn.</summary>
    private const int Turn = 5;

    /// <summary>Every so many turns everything is looked through, in the background.</summary>
    private const int TurnsToAll = 3;

    /// <summary>Every so many turns the gaps in the heap return to the system, if the screen rests.</summary>
    private const int TurnsToGaps = 12;

    /// <summary>Bytes of gaps in the heap that are worth a stop of the game.</summary>
    private const long ManyGaps = 12 << 20;

    /// <summary>Seconds after which a window has certainly opened.</summary>
    private const double OpeningTime = 0.8;

    private double lastTurn;
    private int turns;
    private int collections;
    private long allocated;
    private UI.Window? lastWindow;
    private bool wasPaused;
    private double restBegan;

    /// <summary>Whether the gaps were not looked at yet since the last window or pause began.</summary>
    private bool mayClose;

    /// <summary>Call it when a picture is shown and there is time until the next one.</summary>
    /// <param name="now">In seconds since the start.</param>
    public void Collect(double now)
    {
        CollectNew();
        UseRest(now);
        if (now - lastTurn < Turn)
            return;

        lastTurn = now;
        turns++;
        if (turns % TurnsToAll == 1) // the latest collection has ended and freed pictures, too
            Task.Run(NativeHeap.ReturnFreePages);
        if (turns % TurnsToGaps == 0 && Screen.IsResting)
            CloseGaps();
        else if (turns % TurnsToAll == 0)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>
    /// Moves the game's objects together and returns the gaps between them to the system, some 20 MB. The game stands still for up to 0.1 s, so
    /// this is for times when nothing moves on the screen.
    /// </summary>
    public static void CloseGaps()
    {
        AudioDevice.PlayAhead();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }

    /// <summary>
    /// Closes many gaps when nobody sees the game stop for a moment: a page has paused the fight, or a window has opened and darkens it.
    /// </summary>
    private void UseRest(double now)
    {
        var (window, isPaused) = (UIRoot.Instance.TopWindow, Time.Scale == 0);
        if (window != lastWindow || isPaused != wasPaused)
        {
            (lastWindow, wasPaused, restBegan) = (window, isPaused, now);
            mayClose = window != null || isPaused;
        }

        if (!mayClose || !isPaused && now - restBegan < OpeningTime)
            return;

        mayClose = false;
        if (GC.GetGCMemoryInfo(GCKind.Any).FragmentedBytes > ManyGaps)
            CloseGaps();
    }

    /// <summary>
    /// If the runtime has collected by itself, in the middle of a frame, nobody knows how much is new since. What is left of a large frame would
    /// stop one of the next, for example in the middle of a save.
    /// </summary>
    private void CollectNew()
    {
        if (GarbagePause.IsOn || GC.CollectionCount(0) == collections && GC.GetTotalAllocatedBytes() - allocated < MostNew)
            return;

        GC.Collect(1);
        (collections, allocated) = (GC.CollectionCount(0), GC.GetTotalAllocatedBytes());
    }
}
