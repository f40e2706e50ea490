namespace Game.Core;

/// <summary>The shader of a camera's whole picture.</summary>
public sealed class CameraShaderObject : ShaderObject
{
    public CameraShaderObject(string name)
        : base(name) =>
        shaderName = name;
}
