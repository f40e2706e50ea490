/*
 * Reads the sound recipes and writes one catalogue that maps ids to category, volume and clips. A
 * recipe in a subfolder is entered twice: merged under the folder's name, and by itself under
 * folder and name.
 */
using Engine;
using Engine.Sound;

namespace Bake.Sounds;

/// <summary>The list of all sounds, with category, volume and clips of each.</summary>
internal sealed class CatalogueKind : IContentKind
{
    public string[] Code => ["Bake/Sounds/*.cs", "Engine/Sound/AudioCatalogue.cs"];

    /// <summary>
    /// One catalogue for everything, and none without a recipe.
    /// </summary>
    public IEnumerable<string> Things(ContentFolder content) =>
        content.Files(SoundKind.Folder, "*.json", deep: true).Count > 0 ? [SoundKind.Folder] : [];

    public void Make(string thing, BakeJob job)
    {
        var items = new Dictionary<string, AudioItem>();
        foreach (var file in job.Files(SoundKind.Folder, "*.json", deep: true))
        {
            PlacedJson recipe;
            try
            {
                recipe = job.Json(file);
            }
            catch (ContentException)
            {
                continue; // told where the sound itself is made
            }

            var folder = Path.GetDirectoryName(file)!;
            var name = Path.GetFileNameWithoutExtension(file);
            var id = folder == SoundKind.Folder ? name : Path.GetFileName(folder);
            var clips = SoundKind.ClipsOf(name, recipe).ToArray();
            var own = new AudioItem(SoundRecipe.CategoryOf(recipe), SoundRecipe.VolumeOf(recipe), clips, recipe["leads"]?.AsBool() ?? false);
            // Recipes a and b in a subfolder hit give "hit" with the clips of both, "hit/a" and
            // "hit/b". Category, volume and leads of "hit" stay those of the recipe read first.
            items[id] = items.TryGetValue(id, out var item) ? item with { Clips = [.. item.Clips, .. clips] } : own;
            if (folder != SoundKind.Folder)
                items[$"{id}/{name}"] = own;
        }

        job.Add(AudioCatalogue.FileName, "catalogue", new AudioCatalogue(items).ToBytes());
    }
}
