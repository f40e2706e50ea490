using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Sound;

/// <summary>
/// Plays through PulseAudio, the sound server of most Linux desktops, or whatever takes its place there. SDL can do so too, but it crashes
/// when the server's last output disappears, and stays silent after the server has started again.
/// </summary>
internal static unsafe partial class PulseOutput
{
    private const string Library = "libpulse-simple.so.0";
    private const int Playback = 1, Float32 = 5, NoSuchOutput = 5;

    /// <summary>Samples that are usually mixed at once: 12 ms, left and right.</summary>
    private const int Part = AudioDevice.Reserve / 2;

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(2);

    /// <summary>How long the game's start may wait for a server. One that hangs would keep it for half a minute.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private static readonly float[] Buffer = new float[AudioDevice.Ahead];

    private static volatile Thread? player;
    private static volatile nint stream;
    private static volatile int next = Part;

    /// <summary>Whether anything is heard now. When an output or the server returns, sound comes back by itself.</summary>
    public static bool IsOpen => stream != 0;

    /// <param name="server">Its address, instead of the one that this machine names.</param>
    /// <returns>Whether there is a server, even if it has no output or doesn't answer yet.</returns>
    public static bool Open(string? server = null)
    {
        if (player != null)
            return true;

        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _))
            return false;

        var isThere = new TaskCompletionSource<bool>();
        player = new Thread(() => Play(server, isThere)) { IsBackground = true, Name = "sound" };
        player.Start();
        if (!isThere.Task.Wait(Patience))
            isThere.TrySetResult(true);
        if (!isThere.Task.Result)
            player = null;
        return isThere.Task.Result;
    }

    public static void Close()
    {
        var closed = player;
        player = null;
        closed?.Join(Pause / 10);
    }

    /// <summary>Returns when the next <see cref="AudioDevice.Ahead"/> samples are on their way: no managed code has to run until they are played.</summary>
    public static void PlayAhead()
    {
        next = Buffer.Length;
        SpinWait.SpinUntil(static () => next == Part, Pause / 40);
    }

    private static void Play(string? server, TaskCompletionSource<bool> isThere)
    {
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_TIME_CRITICAL); // on Linux, .NET's own priorities do nothing
        stream = Connect(server, out var error);
        isThere.TrySetResult(IsOpen || error == NoSuchOutput);
        while (isThere.Task.Result && player == Thread.CurrentThread)
        {
            if (!IsOpen)
            {
                Thread.Sleep(Pause);
                stream = Connect(server, out _);
                continue;
            }

            var count = next;
            AudioDevice.Mix(Buffer.AsSpan(0, count));
            if (count != Part)
                next = Part;
            if (pa_simple_write(stream, Buffer, count * sizeof(float), out _) < 0)
                Leave();
        }

        if (IsOpen)
            Leave();
    }

    private static void Leave()
    {
        var left = stream;
        stream = 0;
        pa_simple_free(left);
    }

    private static nint Connect(string? server, out int error)
    {
        var format = new SampleFormat(Float32, AudioClip.Rate, 2);
        var lengths = new BufferLengths(uint.MaxValue, AudioDevice.Reserve * 2 * sizeof(float), uint.MaxValue, uint.MaxValue, uint.MaxValue);
        var name = SDL_GetHint(SDL_HINT_APP_NAME) ?? "";
        return pa_simple_new(server, name, Playback, null, name, format, 0, lengths, out error);
    }

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint pa_simple_new(
        string? server, string name, int direction, string? device, string streamName, in SampleFormat format, nint channels, in BufferLengths lengths,
        out int error);

    /// <summary>Waits until the server has room for all of it.</summary>
    [LibraryImport(Library)]
    private static partial int pa_simple_write(nint stream, float[] samples, nint bytes, out int error);

    [LibraryImport(Library)]
    private static partial void pa_simple_free(nint stream);

    private readonly record struct SampleFormat(int Kind, uint Rate, byte Channels);

    /// <summary>In bytes; the largest number leaves the choice to the server.</summary>
    private readonly record struct BufferLengths(uint Most, uint Usual, uint BeforeStart, uint Request, uint Recording);
}
