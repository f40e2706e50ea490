/*
 * Renders short recipes with SoundRecipe and measures the samples: pitch, length, loudness and
 * equality with another rendering. Further tests look at the steps around that, namely how Phrase
 * reads notes, how the catalogue and the clips are made from files, and what a faulty recipe
 * reports. Most go through the helper Play, which parses a recipe under the name tap.json; only
 * the test of recordings puts files into the content example.
 */
using Bake.Sounds;
using Engine;
using Engine.Sound;

namespace Bake.Tests.Sounds;

public sealed class SoundTests : IDisposable
{
    private readonly ContentExample content = new();

    public void Dispose() => content.Dispose();

    [Theory]
    [InlineData("guqin", 110)]
    [InlineData("pipa", 440)]
    [InlineData("pipa", 880)]
    [InlineData("flute", 587.33)]
    [InlineData("erhu", 440)]
    public void Instruments_are_in_tune_and_die_away(string instrument, double pitch)
    {
        // The invariant culture keeps the point in 587.33. A decimal comma would break the JSON.
        var wave = Play($$"""{ "layers": [{ "play": "{{instrument}}", "pitch": {{pitch.ToString(System.Globalization.CultureInfo.InvariantCulture)}}, "for": 1 }] }""");
        // A sound repeats after one period. With a shift that is a tenth of a semitone off, the two fit less well.
        var right = Likeness(wave, Wave.Rate / pitch);
        Assert.True(right > 0.9, $"{right}");
        // A semitone is a factor of about 1.06, so these shifts are about half a semitone too long
        // and too short. The right period has to beat both.
        Assert.True(right > Likeness(wave, Wave.Rate / pitch * 1.03) && right > Likeness(wave, Wave.Rate / pitch * 0.97));
        Assert.InRange(wave.Length / (double)Wave.Rate, 0.5, 3);
        // A sound that ends well above zero would click.
        Assert.True(MathF.Abs(wave.Left[^1]) < 0.001f);
    }

    [Fact]
    public void A_song_lasts_as_long_as_its_bars_and_keeps_what_rings_on()
    {
        var wave = Play("""
            {
              "tempo": 120, "players": { "string": { "play": "guqin" } },
              "phrases": { "a": { "string": ". . . | . . A3" }, "b": { "string": "." } }, "song": "a b a"
            }
            """);
        // Phrase a has two bars and b has one, so "a b a" makes five. Four beats at tempo 120 take
        // 2 seconds a bar.
        Assert.Equal(5 * 2 * Wave.Rate, wave.Length);
        // The song opens with rests, so sound in the first samples can only be the end of the last
        // A3, carried over to the start.
        Assert.True(wave.Left.Take(2000).Max(MathF.Abs) > 0.02f); // the last note sounds into the next round
    }

    [Fact]
    public void A_phrase_like_another_plays_its_parts_unless_it_has_its_own()
    {
        var own = Second("{ \"low\": \"E3 D3\", \"high\": \"A4 . | D5\" }").Left;
        Assert.Equal(own, Second("{ \"like\": \"a\", \"low\": \"E3 D3\" }").Left);
        Assert.Equal(own, Second("{ \"like\": \"a\", \"low\": \"@step\", \"high\": \"@leap-\" }").Left);
        Assert.Equal(own, Second("{ \"low\": \"E3 D3 | E3 D3\", \"high\": \"A4 . | D5\" }").Left); // the shorter part begins again
        var mistake = Assert.Throws<ContentException>(() => Second("{ \"like\": \"b\" }"));
        Assert.EndsWith("phrase 'b' is like itself", mistake.Message);

        static Wave Second(string phrase) => Play($$"""
            {
              "players": { "low": { "play": "bass" }, "high": { "play": "pipa" } },
              "tunes": { "step": "E3 D3", "leap": "A5 . | D6" },
              "phrases": { "a": { "low": "D3", "high": "A4 . | D5" }, "b": {{phrase}} }, "song": "a b"
            }
            """);
    }

    [Fact]
    public void A_flute_plays_neighbours_in_one_breath_and_begins_anew_at_a_loud_note()
    {
        Assert.InRange(Quietest("D5 A4"), 0.3f, 1);
        Assert.InRange(Quietest("D5 A4!"), 0, 0.25f);

        // The quietest moment where the two notes meet, as a share of the loudest of the first one.
        static float Quietest(string notes)
        {
            var wave = Play($$"""{ "tempo": 60, "beats": 2, "players": { "f": { "play": "flute" } }, "phrases": { "a": { "f": "{{notes}}" } }, "song": "a" }""");
            // At tempo 60 with two beats, the second note begins at 1 second. The 20 windows start
            // between 0.95 and 1.14 seconds, and the quietest is divided by the loudness at 0.7,
            // well inside the first note.
            return Enumerable.Range(-5, 20).Min(i => Height(wave, 1 + i * 0.01)) / Height(wave, 0.7);
        }

        static float Height(Wave wave, double at) => wave.Left.Skip((int)(at * Wave.Rate)).Take(441).Max(MathF.Abs);
    }

    [Fact]
    public void Notes_share_their_bar()
    {
        var (events, bars) = Phrase.Read(PlacedJson.Parse("\"D4 - [A4! .] /G4+B4~ | x,\"", "song"));
        Assert.Equal(2, bars);
        // Times count in bars. The first bar has four steps of 0.25: D4 is held over two of them,
        // and the bracket splits the third, which leaves 0.125 for A4. G4 and B4 sound together in
        // the fourth. The x has no pitch and fills the second bar. Strength is 0.75, or 1 with "!"
        // and 0.5 with a comma.
        Assert.Equal(
            [(0, 0.5, 293.66, 0.75), (0.5, 0.125, 440, 1), (0.75, 0.25, 392, 0.75), (0.75, 0.25, 493.88, 0.75), (1, 1, 0, 0.5)],
            events.Select(note => (note.Start, note.Length, Math.Round(note.Pitch ?? 0, 2), note.Strength)));
        Assert.Equal(-2, events[2].SlideFrom);
        Assert.True(events[3].Trembles);
    }

    [Fact]
    public void The_game_gets_every_recording_and_the_list_of_them()
    {
        const string tap = """{ "volume": 0.4, "variants": 2, "layers": [{ "play": "wood" }] }""";
        // The only "2" in the recipe is the number of variants, so the gate gets a single one and
        // its clip carries no number.
        content.With("sounds/Tap.json", tap).With("sounds/Knocks/Door.json", tap).With("sounds/Knocks/Gate.json", tap.Replace("2", "1"));
        var job = content.Job();
        new CatalogueKind().Make("sounds", job);
        var catalogue = AudioCatalogue.Read(job.Assets.Single().Bytes);
        Assert.Equal(["Tap-1.wav", "Tap-2.wav"], catalogue.Items["Tap"].Clips);
        // A recipe at the top is an item by itself, while those in a folder share one item with
        // the folder's name.
        Assert.Equal(["Door-1.wav", "Door-2.wav", "Gate.wav"], catalogue.Items["Knocks"].Clips);

        new SoundKind().Make("sounds/Knocks/Door", job = content.Job());
        var clips = job.Assets.ConvertAll(asset => AudioClip.Read(asset.Bytes, asset.Name));
        Assert.Equal(["Door-1.wav", "Door-2.wav"], clips.Select(clip => clip.Name));
        Assert.All(clips, clip => Assert.InRange(clip.Length, 0.05f, 0.3f));
        // Variants must differ, or the player would hear the same knock each time.
        Assert.NotEqual(job.Assets[0].Bytes, job.Assets[1].Bytes);
    }

    [Theory]
    [InlineData("""{ "layers": [{ "play": "trumpet" }] }""", "there is no instrument 'trumpet'")]
    [InlineData("""{ "layers": [{ "play": "pipa", "pitch": "H4" }] }""", "'H4' is no note")]
    [InlineData("""{ "song": "a", "players": { "p": { "play": "pipa" } }, "phrases": { "a": { "p": "A4 [B4" } } }""", "a bracket is missing")]
    [InlineData("""{ "song": "b", "players": {}, "phrases": {} }""", "there is no phrase 'b'")]
    [InlineData("""{ "sound": 1 }""", "nobody knows 'sound' here")]
    public void Mistakes_say_what_is_wrong(string recipe, string expected)
    {
        var mistake = Assert.Throws<ContentException>(() => Play(recipe));
        Assert.StartsWith($"tap.json(1): {expected}", mistake.Message);
    }

    private static Wave Play(string recipe) => SoundRecipe.Play(PlacedJson.Parse(recipe, "tap.json"), 1);

    /// <summary>How similar the sound is to itself after a shift; 1 means equal.</summary>
    private static double Likeness(Wave wave, double shift)
    {
        var (both, first, second) = (0.0, 0.0, 0.0);
        for (var i = 8000; i < 16000; i++)
        {
            // The shift is rarely a whole number of samples, so the value is interpolated between
            // two neighbours. A shift of 100.25 takes three quarters of the nearer one and a
            // quarter of the next.
            var at = (int)(i + shift);
            var part = i + shift - at;
            var moved = wave.Left[at] * (1 - part) + wave.Left[at + 1] * part;
            both += wave.Left[i] * moved;
            first += wave.Left[i] * wave.Left[i];
            second += moved * moved;
        }

        // Dividing by the energy of both stretches takes loudness out of the result. The sound
        // must reach past sample 16000 plus the shift, or the loop runs off its end.
        return both / Math.Sqrt(first * second);
    }
}
