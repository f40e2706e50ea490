/*
 * Keeps shader names in one place for lookups by name. As static readonly fields they can't serve
 * as case labels or default arguments, which need constants.
 */
namespace Game.Core;

/// <summary>The names of the effect shaders.</summary>
public static class ShaderName
{
    public static readonly string Bloom = "Custom/Bloom";
    public static readonly string Blur = "Custom/Blur";
    public static readonly string EdheDetection = "Custom/EdheDetection";
    public static readonly string Glow = "Custom/Glow";
    public static readonly string OutLine = "Custom/OutLine";
    public static readonly string Twist = "Custom/Twist";
}
