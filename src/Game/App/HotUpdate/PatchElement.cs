namespace Game.App;

/// <summary>A file in a version of the content.</summary>
public sealed class PatchElement(string name, string md5, int version, long fileSize, string tag)
{
    /// <summary>Path below the content folder.</summary>
    public string Name { get; set; } = name;

    public string MD5 { get; set; } = md5;

    /// <summary>The version in which the file last changed.</summary>
    public int Version { get; set; } = version;

    public long FileSize { get; set; } = fileSize;

    /// <summary>"buildin": downloaded while the game loads, "ingame": later, when the player agrees.</summary>
    public string Tag { get; set; } = tag;

    public static PatchElement Deserialize(BinaryReader reader)
    {
        var (name, md5, size) = (reader.ReadString(), reader.ReadString(), reader.ReadInt64());
        var version = reader.ReadInt32();
        return new PatchElement(name, md5, version, size, reader.ReadString());
    }

    public void Serialize(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(MD5);
        writer.Write(FileSize);
        writer.Write(Version);
        writer.Write(Tag);
    }
}
