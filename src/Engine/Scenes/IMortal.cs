using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>Something that can be destroyed while others still hold it.</summary>
public interface IMortal
{
    bool Destroyed { get; }
}

public static class Mortals
{
    /// <summary>False for none and for what was destroyed. Ask it before using anything kept from an earlier frame.</summary>
    public static bool IsAlive([NotNullWhen(true)] this IMortal? thing) => thing is { Destroyed: false };
}
