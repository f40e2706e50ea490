namespace Engine.Drawing;

/// <summary>A way to colour surfaces. The game uses two, which both multiply texture and colour.</summary>
public sealed class Shader
{
    /// <summary>What sprites and figures are drawn with.</summary>
    public const string Sprites = "Sprites/Default";

    /// <summary>What pictures of the screens are drawn with.</summary>
    public const string Images = "UI/Image";

    private static readonly Dictionary<string, Shader> Known = new[] { Sprites, Images }.ToDictionary(name => name, name => new Shader(name));

    private Shader(string name) => Name = name;

    public string Name { get; }

    /// <summary>None when unknown.</summary>
    public static Shader? Find(string? name) => name == null ? null : Known.GetValueOrDefault(name);
}
