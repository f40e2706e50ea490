using System.Diagnostics.CodeAnalysis;

namespace Engine.Scenes;

/// <summary>An object that can be destroyed while others still refer to it.</summary>
public interface IMortal
{
    bool Destroyed { get; }
}

public static class Mortals
{
    /// <summary>False for null and for destroyed objects. Check it before using a reference from an earlier frame.</summary>
    public static bool IsAlive([NotNullWhen(true)] this IMortal? thing) => thing is { Destroyed: false };
}
