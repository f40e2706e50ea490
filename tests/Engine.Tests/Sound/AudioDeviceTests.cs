/*
 * Checks sound output at its edges: no sound server, a server that never answers, and a game that
 * is left and returned to. Device, player and game loop are reached through static members, so the
 * constructor and Dispose both call GameLoop.Reset around a test. The fade test needs no
 * loudspeaker, as it pulls the samples out of AudioDevice.Mix itself.
 */
using System.Diagnostics;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Engine.Sound;

namespace Engine.Tests.Sound;

public sealed class AudioDeviceTests : IDisposable
{
    public AudioDeviceTests() => GameLoop.Reset();

    public void Dispose() => GameLoop.Reset();

    [Fact]
    public void Without_a_sound_server_the_game_looks_for_a_device_elsewhere()
    {
        Assert.False(PulseOutput.Open("unix:/no/such/server"));
        Assert.False(AudioDevice.IsOpen);
        PulseOutput.Close();
    }

    [Fact]
    public void A_sound_server_that_does_not_answer_delays_neither_start_nor_end()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libpulse-simple.so.0", out _))
            return;

        var address = Path.Combine(Directory.CreateTempSubdirectory().FullName, "server");
        using var server = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        server.Bind(new UnixDomainSocketEndPoint(address));
        // Nothing ever calls Accept: the system queues the connection, so a client gets through
        // and then waits for a reply that does not come.
        server.Listen();
        var start = Stopwatch.StartNew();
        Assert.True(PulseOutput.Open("unix:" + address));
        PulseOutput.Close();
        Assert.InRange(start.Elapsed.TotalSeconds, 0, 20); // it should be one, but the machine may be busy; without patience it is thirty
    }

    [Fact]
    public void A_minimised_game_fades_out_and_goes_on_where_it_was()
    {
        AudioPlayer.Mixer.PlayMusic("Theme", AudioClip.Read(WavFile.Of(Enumerable.Repeat((short)16384, AudioClip.Rate * 2).ToArray(), 2), "Theme.wav"), 1);
        Assert.Equal((0.5f, 0.5f), Heard());
        AppLife.Leave();
        // The fade takes exactly one part of 882 samples: it starts at 16384 / 32768 = 0.5 and its
        // last sample is 0.
        Assert.Equal((0.5f, 0), Heard());
        Assert.Equal((0, 0), Heard());
        AppLife.Return();
        Assert.Equal((0, 0.5f), Heard());

        static (float First, float Last) Heard()
        {
            var part = new float[882];
            AudioDevice.Mix(part);
            return (MathF.Round(part[0], 2), MathF.Round(part[^1], 2));
        }
    }
}
