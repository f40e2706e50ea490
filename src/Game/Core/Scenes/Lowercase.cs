/*
 * Holds compile-time strings, usable as case labels, each being its constant's name with a small
 * first letter.
 */
namespace Game.Core;

/// <summary>Names of sides and parts in the form that data and colliders use.</summary>
public static partial class Lowercase
{
    public const string None = "none";
    public const string Left = "left";
    public const string Right = "right";
    public const string Top = "top";
    public const string Bottom = "bottom";
    public const string Middle = "middle";
    public const string Camera = "camera";
    public const string Other = "other";
    public const string System = "system";
    public const string Normal = "normal";
    public const string Body = "body";
    public const string Circle = "circle";
    /// <summary>
    /// Only the first letter changes; C# compares strings by case, so "attackbody" would not match.
    /// </summary>
    public const string AttackBody = "attackBody";
    public const string LandBody = "landBody";
}
