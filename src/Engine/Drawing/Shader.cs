namespace Engine.Drawing;

/// <summary>How surfaces are coloured. The game uses two shaders, which both multiply texture and colour.</summary>
public sealed class Shader
{
    /// <summary>The shader of sprites and figures.</summary>
    public const string Sprites = "Sprites/Default";

    /// <summary>The shader of pictures on screens.</summary>
    public const string Images = "UI/Image";

    private static readonly Dictionary<string, Shader> Known = new[] { Sprites, Images }.ToDictionary(name => name, name => new Shader(name));

    private Shader(string name) => Name = name;

    public string Name { get; }

    /// <summary>Null for an unknown name.</summary>
    public static Shader? Find(string? name) => name == null ? null : Known.GetValueOrDefault(name);
}
