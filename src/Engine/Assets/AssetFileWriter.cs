using System.Text;

namespace Engine.Assets;

/// <summary>Packs assets into a container that <see cref="AssetFile"/> reads. Equal contents give equal files.</summary>
public sealed class AssetFileWriter
{
    private readonly List<(string Name, string Kind, byte[] Bytes)> entries = [];

    /// <param name="kind">The word under which the asset's loader is registered, see <see cref="AssetTypes"/>.</param>
    public void Add(string name, string kind, byte[] bytes)
    {
        if (entries.Exists(entry => entry.Kind == kind && entry.Name.Equals(name, StringComparison.OrdinalIgnoreCase)))
            throw new ArgumentException($"'{name}' is in the container already");

        entries.Add((name, kind, bytes));
    }

    /// <summary>Replaces the file in one step: a running game keeps reading the old one, which it has open.</summary>
    /// <param name="prefix">Number of unused bytes before the container; pass the same number to <see cref="AssetFile.Open"/>.</param>
    public void Save(string path, int prefix = 0)
    {
        var fresh = path + ".new";
        using (var file = File.Create(fresh))
            Write(file, prefix);
        BusyFiles.Replace(path, fresh);
    }

    private void Write(FileStream file, int prefix)
    {
        file.Write(new byte[prefix]);
        file.Write(AssetFile.Signature);

        using var index = new MemoryStream();
        using var writer = new BinaryWriter(index, Encoding.UTF8);
        foreach (var (name, kind, bytes) in entries)
        {
            writer.Write(name);
            writer.Write(kind);
            writer.Write(bytes.Length);
        }

        file.Write(BitConverter.GetBytes((int)index.Length));
        index.WriteTo(file);
        foreach (var entry in entries)
            file.Write(entry.Bytes);
    }
}
