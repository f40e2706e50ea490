namespace Bake.Checks;

/// <summary>
/// Classes that content names although nobody has written them yet. The list only shrinks: the check refuses a name here as soon as its
/// class exists, and a new row comes together with its class.
/// </summary>
internal static class OwedClasses
{
    public static readonly HashSet<string> Names = [];
}
