namespace Game.Core;

/// <summary>The shader of a node on the battlefield.</summary>
public sealed class CCNodeShaderObject : ShaderObject
{
    public CCNodeShaderObject(string name)
        : base(name) =>
        shaderName = name;
}
