/*
 * Exercises the sound player from catalogue lookup to mixed samples. Most tests start sounds by
 * name through AudioPlayer or directly on its Mixer, then measure loudness with Heard, which
 * itself mixes a hundredth of a second and so moves playback on. GameLoop.Frame advances the clock
 * that repeats and delays depend on, while Mix advances the samples and fades, so a test has to
 * drive the right one. Player, clock and log are static; the constructor sets them up afresh and
 * Dispose undoes it. The last tests go below the player, to one voice reading its file and to
 * packed clips.
 */
using System.Runtime.InteropServices;
using Engine.Assets;
using Engine.Sound;

namespace Engine.Tests.Sound;

public sealed class AudioPlayerTests : IDisposable
{
    private readonly List<string> lines = [];

    public AudioPlayerTests()
    {
        GameLoop.Reset();
        // With frames driving the clock, GameLoop.Frame(0.05) is exactly 0.05 s for the repeat
        // limits, however long the test really takes.
        Time.LetFramesDriveTheClock(DateTimeOffset.UnixEpoch);
        Log.Written += Listen;
        AudioPlayer.Use(new AudioCatalogue(new()
        {
            ["Hit"] = new(AudioCategory.SFX, 0.5f, ["Hit.wav"]),
            ["Gong"] = new(AudioCategory.SFX, 1, ["Gong.wav", "Gong2.wav"]),
            ["Punch"] = new(AudioCategory.Scene, 1, ["Punch.wav"]),
            ["Slap"] = new(AudioCategory.Scene, 1, ["Slap.wav"]),
            ["Fanfare"] = new(AudioCategory.SFX, 0, ["Fanfare.wav"], Leads: true),
            ["Broken"] = new(AudioCategory.SFX, 1, ["Broken.wav"]),
            ["Theme"] = new(AudioCategory.Music, 1, ["Theme.wav"]),
        }), name =>
        {
            // Broken.wav keeps the 44 bytes of header and 16 bytes of samples, while the header
            // still promises a whole second. Slap is shorter than the others because the shortest
            // repeat depends on length.
            var wav = name switch { "Broken.wav" => Wav(1)[..60], "Theme.wav" => Wav(2), "Slap.wav" => Wav(1, 0.4), _ => Wav(1) };
            return AssetTypes.Load<AudioClip>(new AssetEntry(name, "audio", wav), name);
        });
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        GameLoop.Reset();
    }

    [Fact]
    public void Loudness_is_that_of_call_sound_and_category()
    {
        AudioPlayer.SetVolume(AudioCategory.SFX, 0.5f);
        AudioPlayer.Play("Hit", 0.8f);
        // Sample height 0.5, call 0.8, catalogue entry 0.5 and category 0.5 multiply to 0.1.
        Assert.Equal(0.5f * 0.8f * 0.5f * 0.5f, Heard(), 0.001f);

        AudioPlayer.SetEnabled(AudioCategory.SFX, false);
        Heard(); // a moment to fade out
        AudioPlayer.Play("Gong");
        Assert.Equal(0, Heard());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Music_that_is_read_in_the_background_begins_when_it_is_there_unless_it_was_stopped(bool stopped)
    {
        Action<AudioClip?>? deliver = null;
        // The reader passed in merely keeps the callback, so the test decides when loading ends
        // and can put StopMusic before it.
        AudioPlayer.ChangeMusic("Theme", (_, then) => deliver = then);
        Assert.Equal(0, Heard());
        if (stopped)
            AudioPlayer.StopMusic();
        deliver!(AudioClip.Read(Wav(2), "Theme.wav"));
        Assert.Equal(stopped, Heard() == 0);
    }

    [Fact]
    public void A_crowd_of_hits_is_thinned_out()
    {
        // A hundred and twenty requests arrive within a second, yet four voices remain: repeats
        // that follow too soon are refused, and one name may hold four voices at once.
        for (var i = 0; i < 60; i++)
        {
            AudioPlayer.Play("Hit");
            AudioPlayer.Play("Hit");
            GameLoop.Frame(1 / 60.0);
        }

        Assert.Equal(4, AudioPlayer.Mixer.VoiceCount);
        GameLoop.Frame(0.06);
        // Another name has its own limit, so this is a fifth voice beside the four of Hit.
        AudioPlayer.Play("Gong");
        Assert.Equal(5, AudioPlayer.Mixer.VoiceCount);

        AudioPlayer.Stop("Hit");
        GameLoop.Frame(1 / 60.0);
        Assert.Equal(1, AudioPlayer.Mixer.VoiceCount);
        // Gong lasts one second, so this frame carries it past its end and its voice is given
        // back.
        GameLoop.Frame(1);
        Assert.Equal(0, AudioPlayer.Mixer.VoiceCount);
    }

    [Theory]
    [InlineData("Hit", 0.05)]
    [InlineData("Slap", 0.1)]
    [InlineData("Punch", 0.25)] // a long one
    public void A_sound_begins_again_after_its_shortest_repeat(string sound, double repeat)
    {
        // The tuple is evaluated from left to right. For Hit the second call comes 0.04 s after
        // the first and is refused, the third 0.06 s after it and begins. A refused call therefore
        // must not restart the wait, or 0.02 s would be too short.
        Assert.Equal((true, false, true), (Begins(1), Begins(repeat - 0.01), Begins(0.02)));

        bool Begins(double after)
        {
            GameLoop.Frame(after);
            return AudioPlayer.Play(sound) != null;
        }
    }

    [Fact]
    public void The_first_blow_of_a_flurry_is_the_loudest()
    {
        // The pause of 0.28 s is just over Punch's shortest repeat of 0.25 s, so the second blow
        // begins but at 0.7 of its loudness: 0.5 * 0.7 = 0.35. Half a second of rest restores the
        // full 0.5.
        Assert.Equal((0.5f, 0.35f, 0.5f), (Punch(), Punch(), Punch(after: 0.5)));

        static float Punch(double after = 0.28)
        {
            GameLoop.Frame(after);
            AudioPlayer.Play("Punch");
            var loud = Heard();
            AudioPlayer.Stop("Punch");
            Heard(); // it fades
            return MathF.Round(loud, 2);
        }
    }

    [Fact]
    public void Music_steps_back_while_a_fanfare_sounds()
    {
        AudioPlayer.PlayMusic("Theme");
        AudioPlayer.Play("Fanfare");
        // Rate floats are half a second, as two channels are interleaved. Fanfare has volume 0 in
        // the catalogue, so what is measured is the music alone, lowered from 0.5 to 0.25.
        AudioPlayer.Mixer.Mix(new float[AudioClip.Rate]);
        Assert.Equal(0.25f, Heard(), 0.01f);
        // This second takes the one-second fanfare past its end; the half second after it gives
        // the music time to rise again.
        AudioPlayer.Mixer.Mix(new float[2 * AudioClip.Rate]);
        AudioPlayer.Mixer.Mix(new float[AudioClip.Rate]);
        Assert.Equal(0.5f, Heard(), 0.01f);
    }

    [Fact]
    public void Music_loops_waits_and_makes_way_for_the_next()
    {
        AudioPlayer.PlayMusic("Theme", delay: 1);
        Assert.True(AudioPlayer.MusicPlaying);
        GameLoop.Frame(0.9);
        Assert.Equal(0, Heard());
        GameLoop.Frame(0.2);
        // Theme is one second long, so it can still be heard after 30 s because it loops.
        GameLoop.Frame(30);
        Assert.Equal(0.5f, Heard(), 0.001f);

        AudioPlayer.PauseMusic();
        // One part passes unmeasured so that the fade is over before the next one is checked.
        // Paused music still counts as playing, unlike music whose category is switched off.
        Heard();
        Assert.Equal(0, Heard());
        Assert.True(AudioPlayer.MusicPlaying);
        AudioPlayer.ResumeMusic();
        Heard();
        Assert.Equal(0.5f, Heard(), 0.001f);

        AudioPlayer.SetEnabled(AudioCategory.Music, false);
        Heard();
        Assert.False(AudioPlayer.MusicPlaying);
        Assert.Null(AudioPlayer.PlayMusic("Theme"));
    }

    [Fact]
    public void What_is_missing_or_broken_is_silent_and_told_once()
    {
        // The second round proves that the log lines are not repeated. An empty or null name is
        // silent without a line, since it asks for nothing.
        for (var i = 0; i < 2; i++)
        {
            Assert.Null(AudioPlayer.Play("Sneeze"));
            Assert.Null(AudioPlayer.Play("Broken"));
            Assert.Null(AudioPlayer.Play(""));
            Assert.Null(AudioPlayer.PlayMusic(null));
        }

        Assert.Equal(["there is no sound 'Sneeze'", "Broken.wav can't be read: the sound is cut off"], lines);
        Assert.Equal(1, AudioPlayer.LengthOf("Gong", 1));
        // The index counts the files of the entry from 0: Gong has two, so 1 is the last and 2
        // gives length 0 instead of an exception.
        Assert.Equal(0, AudioPlayer.LengthOf("Gong", 2));
    }

    [Fact]
    public void A_thundering_crowd_never_clips()
    {
        // Different names get round the limit of four voices a name. Added plainly, twenty voices
        // of 0.5 would reach 10, so the mixer has to hold them below 10^(-1/20) = 0.891.
        for (var i = 0; i < 20; i++)
            AudioPlayer.Mixer.Play($"Hit{i}", AudioClip.Read(Wav(1), "Hit.wav"), 1);
        Assert.InRange(Heard(), 0.85f, 0.891f); // -1 dB
    }

    [Fact]
    public void A_denser_fight_is_hardly_louder_and_leaves_the_windows_their_sounds()
    {
        // Each voice gives 0.5 * 0.02 = 0.01, so a plain sum would be 0.32 and the mixer brings it
        // down to half.
        for (var i = 0; i < 32; i++)
            AudioPlayer.Mixer.Play($"Hit{i}", AudioClip.Read(Wav(1), "Hit.wav"), 0.02f, AudioCategory.Scene);
        Assert.Equal(0.16f, Heard(), 0.01f); // as loud as 16
        AudioPlayer.Mixer.SetVolume(AudioCategory.Scene, 0); // a window covers it
        AudioPlayer.Mixer.Play("Click", AudioClip.Read(Wav(1), "Click.wav"), 0.2f);
        Heard();
        // Click is not in the Scene category, so neither the crowd's damping nor its volume of 0
        // touches it: 0.5 * 0.2 = 0.1.
        Assert.Equal(0.1f, Heard(), 0.01f);
    }

    [Fact]
    public void What_makes_way_for_others_fades_out_instead_of_clicking()
    {
        var part = new float[882];
        var clip = AudioClip.Read(Wav(1), "Hit.wav");
        for (var i = 0; i < 4; i++)
            AudioPlayer.Mixer.Play("Hit", clip, 0.2f);
        AudioPlayer.Mixer.Mix(part);
        // A fifth Hit pushes out one of four voices of 0.1 each. Being silent itself, it lets the
        // fade show: the part starts at 0.4 and ends at 0.3, without a jump.
        AudioPlayer.Mixer.Play("Hit", clip, 0);
        AudioPlayer.Mixer.Mix(part);
        Assert.Equal(0.4f, part[0], 0.01f);
        Assert.Equal(0.3f, part[^1], 0.01f);

        AudioPlayer.Mixer.Stop(AudioCategory.SFX);
        AudioPlayer.Mixer.PlayMusic("Old", clip, 0.8f);
        AudioPlayer.Mixer.Mix(part);
        AudioPlayer.Mixer.PlayMusic("New", clip, 0);
        AudioPlayer.Mixer.Mix(new float[35280]); // 0.4 s
        // Old played at 0.5 * 0.8 = 0.4 and is halfway down after 0.4 s, so changing the music
        // takes 0.8 s. New has volume 0 and adds nothing.
        Assert.Equal(0.2f, Heard(), 0.01f);
        AudioPlayer.Mixer.Mix(new float[35280]);
        Assert.Equal((0, "New"), (Heard(), AudioPlayer.Music));
    }

    [Fact]
    public void A_track_that_comes_back_goes_on_where_it_was_left()
    {
        var wav = Wav(1, seconds: 4);
        // The cast gives a view onto the file's bytes behind the 44-byte header, so writing
        // samples changes wav itself. This has to happen before AudioClip.Read.
        var samples = MemoryMarshal.Cast<byte, short>(wav.AsSpan(44));
        for (var i = 0; i < samples.Length; i++)
            samples[i] = (short)(i / 10); // it swells
        var piece = AudioClip.Read(wav, "Piece.wav");
        AudioPlayer.Mixer.PlayMusic("Piece", piece, 1);
        AudioPlayer.Mixer.Mix(new float[2 * AudioClip.Rate]);
        AudioPlayer.Mixer.PlayMusic("Other", AudioClip.Read(Wav(1), "Other.wav"), 0);
        AudioPlayer.Mixer.Mix(new float[2 * AudioClip.Rate]);

        AudioPlayer.Mixer.PlayMusic("Piece", piece, 1, goesOn: true);
        AudioPlayer.Mixer.Mix(new float[2 * AudioClip.Rate]);
        // Piece played one second before Other and one after it, which puts it at sample 88200
        // with the value 8820, or 0.27. Starting anew would give about 0.13, and running on
        // unheard about 0.40.
        Assert.Equal(0.2f * AudioClip.Rate / short.MaxValue, Heard(), 0.01f);
    }

    [Fact]
    public void Music_is_read_from_its_file_while_it_plays_and_begins_anew_without_a_gap()
    {
        const int seconds = 13;
        var wav = Wav(2, seconds);
        var moments = MemoryMarshal.Cast<byte, int>(wav.AsSpan(44));
        // One int holds one stereo moment, left in the low half and right in the high half. Both
        // periods stay below 32768, so no sign appears, and as they share no factor no pair of
        // values comes twice within the piece. A skipped or repeated moment is thus noticed.
        for (var i = 0; i < moments.Length; i++)
            moments[i] = i % 20000 | i % 19997 << 16;
        var reads = 0;
        var voice = new Voice();
        voice.Start("Theme", AudioClip.Read(wav, "Theme.wav", (start, part) =>
        {
            Interlocked.Increment(ref reads);
            return wav.AsMemory(start, part.Length).TryCopyTo(part);
        }), AudioCategory.Music, 1, 1, loops: true);

        var heard = new float[1024];
        for (var at = 0; at < moments.Length * 2; at += heard.Length / 2)
        {
            Array.Clear(heard);
            // A voice delivers samples at their 16-bit height, not scaled to 1, so they can be
            // compared exactly with the numbers written above.
            voice.Mix(heard, 1);
            for (var i = 0; i < heard.Length; i += 2)
            {
                // The modulo expects moment 0 directly after the last one, which is the test for a
                // loop without a gap.
                var moment = (at + i / 2) % moments.Length;
                if (heard[i] != moment % 20000 || heard[i + 1] != moment % 19997)
                    Assert.Fail($"after {at + i / 2} moments {heard[i]} and {heard[i + 1]} are heard");
            }
        }

        Assert.InRange(reads, 10, 12); // five blocks, twice
    }

    [Fact]
    public void Packed_music_sounds_the_same_on_every_page()
    {
        const int seconds = 7;
        // Whole-number division gives both channels of a moment the same i / 2, and the remainder
        // makes the right one quieter. The peaks stay below 12000, far from overflow.
        var music = Enumerable.Range(0, AudioClip.Rate * seconds * 2)
            .Select(static i => (short)(9000 * Math.Sin(i / 2 * 0.063) * (i % 2 == 0 ? 1 : 0.4) + 3000 * Math.Sin(i / 2 * 0.31))).ToArray();
        var packed = PackedSound.Pack(music, 2);
        Assert.InRange(packed.Length, 0, music.Length * sizeof(short) * 0.27);

        var clip = AudioClip.Read(packed, "Theme.wav");
        Assert.Equal(seconds, clip.Length);
        var (noise, loudness) = (0.0, 0.0);
        // The step is the length of the page that came back, halved because left and right
        // alternate, so the test need not know the page size.
        for (var frame = 0; frame < clip.FrameCount;)
        {
            var page = clip.From(frame);
            for (var i = 0; i < page.Length; i++)
            {
                noise += Math.Pow(page[i] - music[frame * 2 + i], 2);
                loudness += Math.Pow(music[frame * 2 + i], 2);
            }

            frame += page.Length / 2;
        }

        // The ratio of signal power to error power in decibels: 40 means the error has at most a
        // ten-thousandth of the power.
        Assert.InRange(10 * Math.Log10(loudness / noise), 40, 99);
        Assert.Throws<InvalidDataException>(() => AudioClip.Read(packed[..^1], "Theme.wav"));
    }

    /// <summary>The loudest moment of the next hundredth of a second.</summary>
    private static float Heard()
    {
        // 882 floats are 441 moments of two channels, a hundredth of a second at 44100 a second.
        var part = new float[882];
        AudioPlayer.Mixer.Mix(part);
        return part.Max(MathF.Abs);
    }

    /// <summary>Half of the full loudness.</summary>
    private static byte[] Wav(int channels, double seconds = 1) =>
        WavFile.Of(Enumerable.Repeat((short)(short.MaxValue / 2), (int)(AudioClip.Rate * seconds) * channels).ToArray(), channels);

    private void Listen(LogLevel level, string line) => lines.Add(line);
}
