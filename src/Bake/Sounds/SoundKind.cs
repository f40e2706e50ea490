using Engine;

namespace Bake.Sounds;

/// <summary>
/// Sounds: `content/sounds/Hit.json` is the sound "Hit"; a folder `content/sounds/BattleBGM/` holds several recordings, of which one is chosen
/// at random each time.
/// </summary>
internal sealed class SoundKind : IContentKind
{
    public const string Folder = "sounds";

    public string[] Code => ["Bake/Sounds/*.cs", "Engine/Sound/PackedSound.cs"];

    public IEnumerable<string> Things(ContentFolder content) =>
        content.Files(Folder, "*.json", deep: true).ConvertAll(file => file[..^".json".Length]);

    /// <summary>File names of a recipe's recordings.</summary>
    public static IEnumerable<string> ClipsOf(string name, PlacedJson recipe)
    {
        var variants = SoundRecipe.VariantsOf(recipe);
        return Enumerable.Range(1, variants).Select(number => variants == 1 ? $"{name}.wav" : $"{name}-{number}.wav");
    }

    public void Make(string thing, BakeJob job)
    {
        var recipe = job.Json($"{thing}.json");
        var name = Path.GetFileName(thing);
        var seed = name.Aggregate(17, (sum, letter) => sum * 31 + letter);
        foreach (var clip in ClipsOf(name, recipe))
            job.Add(clip, "audio", SoundRecipe.Play(recipe, seed++).ToPacked());
    }
}
