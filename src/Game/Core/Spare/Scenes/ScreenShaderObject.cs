namespace Game.Core;

/// <summary>The shader of the whole screen.</summary>
public sealed class ScreenShaderObject : ShaderObject
{
    public ScreenShaderObject(string name)
        : base(name) =>
        shaderName = name;
}
