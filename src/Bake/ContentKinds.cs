using System.Reflection;

namespace Bake;

internal static class ContentKinds
{
    /// <summary>One of every class that says how a kind of content is made.</summary>
    public static IReadOnlyList<IContentKind> All { get; } = Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type.IsClass && typeof(IContentKind).IsAssignableFrom(type))
        .Select(type => (IContentKind)Activator.CreateInstance(type)!)
        .OrderBy(kind => kind.GetType().Name, StringComparer.Ordinal)
        .ToList();
}
