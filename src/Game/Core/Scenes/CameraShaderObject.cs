namespace Game.Core;

/// <summary>The shader of everything that one camera sees.</summary>
public sealed class CameraShaderObject : ShaderObject
{
    public CameraShaderObject(string name)
        : base(name) =>
        shaderName = name;
}
