using Bake.Sounds.Instruments;
using Engine;
using Engine.Sound;

namespace Bake.Sounds;

/// <summary>Turns a recipe into a recording. How to write one: docs/content/sounds.md.</summary>
internal static class SoundRecipe
{
    public static AudioCategory CategoryOf(PlacedJson recipe) => recipe["category"]?.AsText() switch
    {
        null => recipe["song"] == null ? AudioCategory.SFX : AudioCategory.Music,
        nameof(AudioCategory.SFX) => AudioCategory.SFX,
        nameof(AudioCategory.Scene) => AudioCategory.Scene,
        nameof(AudioCategory.Music) => AudioCategory.Music,
        var other => throw recipe["category"]!.Mistake($"there is no category '{other}', only SFX, Scene and Music"),
    };

    public static float VolumeOf(PlacedJson recipe) => recipe["volume"] is not { } volume ? 1
        : volume.AsNumber() is >= 0 and <= 1 and var share ? share : throw volume.Mistake("a volume lies between 0 and 1");

    /// <summary>Number of different recordings that the recipe asks for.</summary>
    public static int VariantsOf(PlacedJson recipe) => recipe["variants"] is not { } variants ? 1
        : (int)variants.AsNumber() is >= 1 and <= 8 and var count ? count : throw variants.Mistake("there can be 1 to 8 variants");

    /// <summary>Plays a recipe into a file, for the person who writes it.</summary>
    public static void Run(string recipe, string recording)
    {
        var json = PlacedJson.Parse(File.ReadAllBytes(recipe), recipe);
        var wave = Play(json, 1);
        File.WriteAllBytes(recording, wave.ToWav());
        Console.WriteLine(
            FormattableString.Invariant($"{recording}: {wave.Length / (double)Wave.Rate:0.00} s, loudness {wave.Loudness:0.000}"));
        if (json["song"] == null)
            return;

        Console.WriteLine("beside the melody, in dB:");
        foreach (var (phrase, beats, accompaniment) in Balance.Of(json))
            Console.WriteLine(FormattableString.Invariant($"  {phrase,-14} beats {beats,5:0.0}  accompaniment {accompaniment,5:0.0}"));
    }

    /// <param name="seed">The same seed gives the same recording.</param>
    public static Wave Play(PlacedJson recipe, int seed)
    {
        var chance = new Random(seed);
        var wave = new Wave();
        if (recipe["song"] is { } song)
        {
            recipe.AllowOnly("category", "volume", "room", "tempo", "beats", "players", "tunes", "phrases", "song");
            var seconds = Song.Play(recipe, song, wave, chance);
            ApplyRoom(recipe, wave);
            wave.CloseLoop(seconds);
            wave.FinishLoop();
            return wave;
        }

        recipe.AllowOnly("category", "volume", "leads", "room", "variants", "layers");
        // Variants differ a little in pitch and timing, as two real blows do. A note's name stays in tune with the music.
        var shift = VariantsOf(recipe) == 1 ? 0 : chance.NextDouble() * 2.4 - 1.2;
        foreach (var layer in recipe["layers"]?.Items ?? throw recipe.Mistake("a sound needs \"layers\", or a \"song\" for music"))
            AddLayer(layer, shift, wave, chance);
        ApplyRoom(recipe, wave);
        if (CategoryOf(recipe) == AudioCategory.Scene)
            wave.Narrow(); // a fight has dozens of them, and the music around it is wide
        wave.Finish();
        return wave;
    }

    public static Instrument InstrumentOf(PlacedJson name) => Instrument.All.TryGetValue(name.AsText(), out var instrument)
        ? instrument
        : throw name.Mistake($"there is no instrument '{name.AsText()}', only {string.Join(", ", Instrument.All.Keys)}");

    private static void AddLayer(PlacedJson layer, double shift, Wave wave, Random chance)
    {
        layer.AllowOnly("play", "at", "for", "pitch", "volume", "hard", "pan", "trembles");
        var instrument = InstrumentOf(layer["play"] ?? throw layer.Mistake("a layer needs \"play\": an instrument"));
        var pitch = layer["pitch"];
        var first = pitch == null ? instrument.UsualPitch : Pitches.Of(pitch is { IsList: true, Items.Count: 2 } ? pitch.Items[0] : pitch);
        var last = pitch is { IsList: true } ? Pitches.Of(pitch.Items[1]) : first;
        var higher = pitch is { IsNumber: false } and not { IsList: true, Items: [{ IsNumber: true }, ..] } ? 0 : shift;
        var note = new Note(
            Pitches.Shift(first, higher), Pitches.Shift(last, higher), Math.Clamp(layer["for"]?.AsNumber() ?? 0.3f, 0.01f, 20),
            Math.Clamp(layer["hard"]?.AsNumber() ?? 0.8f, 0.05f, 1), layer["trembles"]?.AsBool() ?? false);
        var start = Math.Max(0, layer["at"]?.AsNumber() ?? 0) * (shift == 0 ? 1 : 0.94 + 0.12 * chance.NextDouble());
        var sound = instrument.Play(note, chance);
        if (instrument.IsStruck && layer["for"] != null)
            Damp(sound, note.Length);
        wave.Add(sound, start, layer["volume"]?.AsNumber() ?? 1, Math.Clamp(layer["pan"]?.AsNumber() ?? 0, -1, 1));
    }

    /// <summary>A hand on the bell: from that second on it fades away.</summary>
    private static void Damp(float[] sound, double from)
    {
        for (var i = (int)(from * Wave.Rate); i < sound.Length; i++)
            sound[i] *= (float)Math.Exp((from - i / (double)Wave.Rate) * 20);
    }

    private static void ApplyRoom(PlacedJson recipe, Wave wave)
    {
        if (recipe["room"] is not { } room)
            return;

        // The first number is the reverberation's loudness, an optional second one the size of the room.
        var share = room.IsList ? room.AsPoint().X : room.AsNumber();
        Reverb.Apply(wave, room.IsList ? Math.Clamp(room.AsPoint().Y, 0, 1) : 0.4, Math.Clamp(share, 0, 1));
    }
}
