namespace Game.Core;

/// <summary>The shader of a node of the battle picture.</summary>
public sealed class CCNodeShaderObject : ShaderObject
{
    public CCNodeShaderObject(string name)
        : base(name) =>
        shaderName = name;
}
