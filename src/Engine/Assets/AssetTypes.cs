using Engine.Drawing;
using Engine.Figures;
using Engine.Sound;
using Engine.UI.Layouts;

namespace Engine.Assets;

/// <summary>What a loader gets to make an asset from: an entry of a container, or a single packaged file.</summary>
/// <param name="File">The container, for assets that consist of several entries; null for a single file.</param>
/// <param name="ReadAgain">
/// Reads the same bytes once more at any later time, so that <paramref name="Bytes"/> need not be kept. Null if they are gone.
/// </param>
/// <param name="ReadPart">Fills the memory with the bytes from the given position on. False if they are gone.</param>
public sealed record AssetEntry(
    string Name, string Kind, byte[] Bytes, AssetFile? File = null, Func<byte[]?>? ReadAgain = null, Func<int, Memory<byte>, bool>? ReadPart = null)
{
    /// <summary>Length of the whole asset; <see cref="Bytes"/> may hold only its beginning.</summary>
    public int Length { get; init; } = Bytes.Length;
}

/// <summary>
/// The loaders of all asset types. The layer that owns a type registers its loader here once, when the program starts.
/// A loader may run on any thread; if it throws, the file counts as broken.
/// </summary>
public static class AssetTypes
{
    private static readonly Dictionary<Type, (string Kind, Func<AssetEntry, object?> Load)> Loaders = new()
    {
        [typeof(TextAsset)] = ("text", entry => new TextAsset(entry.Name, entry.Bytes)),
        [typeof(Texture)] = ("texture", entry => Texture.Decode(
            entry.Bytes, entry.File == null ? entry.Name : $"{entry.Name} of {entry.File.Path}", PictureSource.OfSheet(entry.ReadAgain))),

        // Captures and tests wait until the pictures are decoded.
        [typeof(SkeletonData)] = ("skeleton", entry => SkeletonPack.Read(
            entry.Name.Split("_SkeletonData.")[0], entry.Bytes, decodesBeside: !Time.FramesDriveTheClock, entry.ReadAgain)),
        [typeof(AudioClip)] = ("audio", entry => AudioClip.Read(entry.Bytes, entry.Name, entry.ReadPart, entry.Length)),
        [typeof(AudioCatalogue)] = ("catalogue", entry => AudioCatalogue.Read(entry.Bytes)),
        [typeof(LayoutFile)] = ("layouts", entry => LayoutFile.Open(entry.Bytes)),
        [typeof(Template)] = ("template", entry => Template.Find(System.Text.Encoding.UTF8.GetString(entry.Bytes))
            ?? throw new InvalidDataException("nobody registered this template")),
    };

    /// <param name="kind">The word that the build writes beside each entry of this type.</param>
    /// <param name="load">Throws for a broken file, or returns null if it has logged the mistake itself.</param>
    public static void Register<T>(string kind, Func<AssetEntry, T?> load) where T : class => Loaders[typeof(T)] = (kind, load);

    public static string KindOf<T>() where T : class => Find(typeof(T)).Kind;

    /// <summary>How many bytes of an asset are read when it is loaded. Music reads the rest while it plays.</summary>
    internal static int NeededOf<T>(int length) => typeof(T) == typeof(AudioClip) ? AudioClip.NeededOf(length) : length;

    /// <summary>Null, with one warning, if the asset can't be read.</summary>
    internal static T? Load<T>(AssetEntry entry, string place) where T : class
    {
        try
        {
            return (T?)Find(typeof(T)).Load(entry);
        }
        catch (Exception exception)
        {
            Log.WarnOnce($"asset {place}", $"{place} can't be read: {exception.Message}");
            return null;
        }
    }

    private static (string Kind, Func<AssetEntry, object?> Load) Find(Type type) => Loaders.TryGetValue(type, out var loader)
        ? loader
        : throw new InvalidOperationException($"nobody registered a loader for {type.Name}");
}
