/*
 * Carries what reading one layout file yields: its items and the mistakes in it. The folder's name
 * decides the package, and so the styles that the items are read with.
 */
using Engine.UI.Layouts;
using Microsoft.CodeAnalysis;

namespace Engine.Generators;

internal sealed class LayoutFileItems(string path, string package, List<LayoutItem> items, List<LayoutProblem> problems)
{
    public string Path => path;

    public string Package => package;

    public List<LayoutItem> Items => items;

    public List<LayoutProblem> Problems => problems;

    public static LayoutFileItems Read(AdditionalText text, LayoutPackages packages, CancellationToken token)
    {
        // LayoutReader gets this list to fill, and the result keeps the same one.
        var problems = new List<LayoutProblem>();
        var package = LayoutGenerator.PackageOf(text.Path);
        var content = text.GetText(token)?.ToString() ?? "";
        return new LayoutFileItems(
            text.Path, package, LayoutReader.ReadItems(package, text.Path, content, packages.StylesOf(package), problems), problems);
    }
}
