/*
 * Finds the content kinds by reflection, so a new one needs no registration, only a concrete class
 * with a public constructor without parameters.
 */
using System.Reflection;

namespace Bake;

internal static class ContentKinds
{
    /// <summary>An instance of every <see cref="IContentKind"/>.</summary>
    public static IReadOnlyList<IContentKind> All { get; } = Assembly.GetExecutingAssembly().GetTypes()
        .Where(type => type.IsClass && typeof(IContentKind).IsAssignableFrom(type))
        .Select(type => (IContentKind)Activator.CreateInstance(type)!)
        .OrderBy(kind => kind.GetType().Name, StringComparer.Ordinal)
        .ToList();
}
