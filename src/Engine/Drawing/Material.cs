using System.Numerics;

namespace Engine.Drawing;

/// <summary>A shader with its parameters. Several renderers may share one.</summary>
public sealed class Material(Shader shader)
{
    private readonly Dictionary<string, object> parameters = [];

    public Shader Shader { get; set; } = shader;

    /// <summary>Multiplied with the colour of whatever is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    public Texture? MainTexture { get; set; }

    // Parameters that the shader lacks are kept without an effect.
    public void SetColor(string name, Color value) => parameters[name] = value;

    public void SetInt(string name, int value) => parameters[name] = value;

    public void SetFloat(string name, float value) => parameters[name] = value;

    public void SetVector(string name, Vector4 value) => parameters[name] = value;

    public void SetMatrix(string name, Matrix4x4 value) => parameters[name] = value;

    public void SetTexture(string name, Texture value) => parameters[name] = value;

    /// <summary>The value that was set under that name, or the default of its type.</summary>
    public T? Get<T>(string name) => parameters.TryGetValue(name, out var value) && value is T wanted ? wanted : default;
}
