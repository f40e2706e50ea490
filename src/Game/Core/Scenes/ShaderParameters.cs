namespace Game.Core;

/// <summary>One value for a shader.</summary>
/// <param name="type">One of <see cref="ShaderParameterType"/>; others are skipped.</param>
public sealed record ShaderParameters(string type, string name, object value);
