using System.Diagnostics;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Limits the game to sixty frames a second on displays that are faster or don't wait.</summary>
internal sealed class FramePace
{
    private static readonly long Frame = (long)(Stopwatch.Frequency * (double)Time.FixedStep);

    // A display near sixty frames keeps the pace itself; an own wait would miss every second frame of it.
    private static readonly long Slack = Stopwatch.Frequency / 500;

    private long last;
    private long due;
    private bool isFirst = true;

    /// <summary>Waits for the next frame and returns the seconds since the last one.</summary>
    public double NextFrame()
    {
        var now = Stopwatch.GetTimestamp();
        if (isFirst)
        {
            last = now - Frame;
            due = now + Frame;
            isFirst = false;
        }
        else if (due - now > Slack)
        {
            SDL_DelayPrecise((ulong)((due - now) * (1e9 / Stopwatch.Frequency)));
            now = Stopwatch.GetTimestamp();
            due += Frame;
        }
        else
        {
            due = now + Frame;
        }

        var seconds = (now - last) / (double)Stopwatch.Frequency;
        last = now;
        return seconds;
    }

    /// <summary>The seconds since the last frame, without waiting.</summary>
    public double Passed()
    {
        due = 0;
        return NextFrame();
    }

    /// <summary>Makes the first frame after an absence as long as any other.</summary>
    public void Restart() => isFirst = true;
}
