/*
 * Names the values for the type of ShaderParameters as compile-time constants, usable as case
 * labels.
 */
namespace Game.Core;

/// <summary>The types of shader parameters, as configuration writes them.</summary>
public static class ShaderParameterType
{
    public const string colorType = "color";
    public const string intType = "int";
    public const string floatType = "float";
    /// <summary>
    /// The digit counts the components; a single one is plain "float".
    /// </summary>
    public const string vec2Type = "float2";
    public const string vec3Type = "float3";
    public const string vec4Type = "float4";
    public const string matrixType = "matrix";
    public const string textureType = "texture";
}
