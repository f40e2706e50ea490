namespace Game.Core;

/// <summary>A parameter of a shader.</summary>
/// <param name="type">One of <see cref="ShaderParameterType"/>; others are ignored.</param>
public sealed record ShaderParameters(string type, string name, object value);
