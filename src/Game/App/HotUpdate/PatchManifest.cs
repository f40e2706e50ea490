namespace Game.App;

/// <summary>
/// The list of all files of one version of the content. There is one in the package, one on the server, and one in the installed update.
/// </summary>
public sealed class PatchManifest
{
    public int Version { get; set; }

    /// <summary>By name, in the order of the file.</summary>
    public OrderedDictionary<string, PatchElement> Elements { get; } = [];

    public static PatchManifest Of(string folder)
    {
        var manifest = new PatchManifest();
        manifest.ParseFile(Path.Join(folder, PatchDefine.PatchManifestFileName));
        return manifest;
    }

    public void Parse(byte[] bytes) => Parse(new BinaryReader(new MemoryStream(bytes)));

    public void ParseFile(string filePath) => Parse(File.ReadAllBytes(filePath));

    /// <exception cref="InvalidDataException">It is no manifest, or not complete.</exception>
    public void Parse(BinaryReader? reader)
    {
        if (reader == null)
            throw new InvalidDataException("Fatal error : Param is null.");

        Elements.Clear();
        try
        {
            Version = reader.ReadInt32();
            for (var count = reader.ReadInt32(); count > 0; count--)
            {
                var element = PatchElement.Deserialize(reader);
                if (!Elements.TryAdd(element.Name, element))
                    throw new InvalidDataException("Fatal error : has same pack file : " + element.Name);
            }
        }
        catch (Exception trouble) when (trouble is IOException or FormatException)
        {
            throw new InvalidDataException(trouble.Message, trouble);
        }
    }

    public byte[] ToBytes()
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write(Version);
        writer.Write(Elements.Count);
        foreach (var element in Elements.Values)
            element.Serialize(writer);
        return bytes.ToArray();
    }

    /// <summary>Whether it lists a file of that name with the same content.</summary>
    public bool Holds(PatchElement element) => Elements.GetValueOrDefault(element.Name)?.MD5 == element.MD5;

    public IEnumerable<PatchElement> Tagged(EBundlePos position) => Elements.Values.Where(element => element.Tag == position.ToString());
}
