using System.Text;

namespace Engine.Assets;

/// <summary>A plain file, read as text or as bytes.</summary>
public sealed class TextAsset(string name, byte[] bytes)
{
    private string? text;

    public string Name => name;

    public byte[] Bytes => bytes;

    public string Text => text ??= new StreamReader(new MemoryStream(bytes), Encoding.UTF8).ReadToEnd();
}
