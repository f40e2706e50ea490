/*
 * Groups the items of all layout files by package, then checks names and prepares links. The
 * constructor does this in a fixed order, since both later steps need complete packages.
 */
using System.Collections.Immutable;
using Engine.UI.Layouts;

namespace Engine.Generators;

/// <summary>The items of all packages, for references between layouts.</summary>
internal sealed class LayoutIndex
{
    public LayoutIndex(ImmutableArray<LayoutFileItems> files, LayoutPackages packages, HashSet<string> pictures)
    {
        // Sorted by ordinal name, so the binders come out in the same order however the files
        // arrive.
        var byName = new SortedDictionary<string, LayoutPackage>(StringComparer.Ordinal);
        foreach (var file in files)
        {
            if (!byName.TryGetValue(file.Package, out var package))
                byName[file.Package] = package = new LayoutPackage { Name = file.Package, Id = packages.IdOf(file.Package) };
            package.Items.AddRange(file.Items);
            foreach (var item in file.Items)
                Owners[item] = package;
        }

        Packages = byName.Values.ToList();
        foreach (var package in Packages)
            LayoutReader.CheckNames(package, Problems);
        Links = new LayoutLinks(Packages, pictures);
    }

    public List<LayoutPackage> Packages { get; }

    public LayoutLinks Links { get; }

    public List<LayoutProblem> Problems { get; } = [];

    private Dictionary<LayoutItem, LayoutPackage> Owners { get; } = [];

    /// <summary>
    /// Throws for an item that was in none of the constructor's files.
    /// </summary>
    public LayoutPackage PackageOf(LayoutItem item) => Owners[item];
}
