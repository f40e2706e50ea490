using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine.Sound;

/// <summary>The machine's audio output. Without a sound card the game runs silently.</summary>
internal static unsafe class AudioDevice
{
    /// <summary>Samples for <see cref="PlayAhead"/>: 0.2 s, left and right.</summary>
    public const int Ahead = AudioClip.Rate / 5 * 2;

    /// <summary>Sample frames that the device holds, 46 ms: as long as a collection of garbage may stop the thread that feeds it.</summary>
    public const int Reserve = 2048;

    private static SDL_AudioStream* stream;
    private static float[] buffer = new float[4096];
    private static bool wasAway;

    public static bool IsOpen => stream != null || PulseOutput.IsOpen;

    public static void Open()
    {
        if (IsOpen || PulseOutput.Open())
            return;

        SilenceAlsa();
        var spec = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = AudioClip.Rate };
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{Reserve}");
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &spec, &Feed, 0);
        if (!IsOpen)
        {
            Log.Info($"there is no sound on this machine: {SDL_GetError()}");
            return;
        }

        SDL_ResumeAudioStreamDevice(stream);
    }

    /// <summary>Without a sound card, ALSA prints messages to the terminal unless a handler is set.</summary>
    private static void SilenceAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out var alsa)
            && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out var set))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)set)(&Ignore);

        [UnmanagedCallersOnly]
        static void Ignore()
        { }
    }

    public static void Close()
    {
        PulseOutput.Close();
        if (stream == null)
            return;

        var closed = stream;
        stream = null;
        SDL_DestroyAudioStream(closed);
    }

    /// <summary>Mixes the next moment at once, so that the sound goes on while the whole program stands still.</summary>
    public static void PlayAhead()
    {
        if (PulseOutput.IsOpen)
            PulseOutput.PlayAhead();
        if (stream == null)
            return;

        var part = new float[Ahead];
        SDL_LockAudioStream(stream); // or the device's thread might add an earlier moment after this one
        AudioPlayer.Mixer.Mix(part);
        fixed (float* samples = part)
            SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        SDL_UnlockAudioStream(stream);
    }

    /// <summary>Fills a buffer with what the player hears next. Called on the device's own thread, some fifty times a second.</summary>
    public static void Mix(Span<float> part)
    {
        var isAway = AppLife.IsAway;
        if (isAway && wasAway)
            part.Clear(); // the game stands still, and so do its sounds
        else
            AudioPlayer.Mixer.Mix(part);
        if (isAway != wasAway)
        {
            for (var i = 0; i < part.Length; i++)
                part[i] *= (isAway ? part.Length - i : i) / (float)part.Length;
        }

        wasAway = isAway;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint userdata, SDL_AudioStream* target, int wanted, int total)
    {
        var count = wanted / sizeof(float) / 2 * 2;
        if (count == 0)
            return;

        if (buffer.Length < count)
            buffer = new float[count];
        Mix(buffer.AsSpan(0, count));
        fixed (float* samples = buffer)
            SDL_PutAudioStreamData(target, (nint)samples, count * sizeof(float));
    }
}
