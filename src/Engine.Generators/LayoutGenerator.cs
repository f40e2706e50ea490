/*
 * Runs inside the compiler and turns layout files into C# source. Initialize only describes a
 * pipeline: the shared styles are read first, then the package files on top of them, then each
 * layout with its package's styles. Layouts, packages and picture names meet in a LayoutIndex.
 * Three outputs follow: the mistakes in style and package files, the binders, and one source per
 * layout, which also needs to know the hand-written base classes. The compiler keeps earlier
 * results and may use them again, so a step must not change what it receives.
 */
using System.Collections.Immutable;
using System.Text;
using Engine.UI.Layouts;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Engine.Generators;

/// <summary>
/// Turns every item of `content/ui` into a class with a typed member for each of its named parts. A mistake in a layout becomes a
/// compile error with file and line.
/// </summary>
[Generator]
public sealed class LayoutGenerator : IIncrementalGenerator
{
    private const string StylesFile = "styles.xml";
    private const string PackageFile = "package.xml";

    /// <summary>
    /// A list of all drawings, such as "CommonUI/icons/GoldIcon". The project file writes it, so that a changed drawing doesn't trigger the
    /// generator.
    /// </summary>
    private const string PicturesFile = "pictures.txt";

    private static readonly DiagnosticDescriptor Mistake =
        new("UI001", "Mistake in a layout", "{0}", "Layouts", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.AdditionalTextsProvider
            .Where(static text => text.Path.EndsWith(".xml", StringComparison.Ordinal) && IsLayout(text.Path));

        // Collect gives one value even if no file matches, so the later steps run without shared
        // styles too.
        var shared = files.Where(static text => IsShared(text.Path)).Collect().Select(static (texts, token) => ReadShared(texts, token));
        var packages = files.Where(static text => Path.GetFileName(text.Path) == PackageFile).Collect()
            .Combine(shared).Select(static (pair, token) => ReadPackages(pair.Left, pair.Right, token));
        var layouts = files.Where(static text => !IsShared(text.Path) && Path.GetFileName(text.Path) != PackageFile)
            .Combine(packages).Select(static (pair, token) => LayoutFileItems.Read(pair.Left, pair.Right, token));

        var pictures = context.AdditionalTextsProvider.Where(static text => Path.GetFileName(text.Path) == PicturesFile)
            .Collect().Select(static (texts, token) => ReadPictures(texts, token));

        var all = layouts.Collect().Combine(packages).Combine(pictures)
            .Select(static (input, _) => new LayoutIndex(input.Left.Left, input.Left.Right, input.Right));
        // Compared by content, so edits to other code leave this input unchanged.
        var derived = HandWrittenClasses.WithBase(context.SyntaxProvider);

        // These problems include those of the shared styles, which ReadPackages copies; reporting
        // both would show them twice.
        context.RegisterSourceOutput(packages, static (output, found) => Report(output, found.Problems));
        context.RegisterSourceOutput(all, static (output, index) =>
        {
            Report(output, index.Problems);
            foreach (var package in index.Packages)
                output.AddSource($"{package.Name}Binder.g.cs", SourceText.From(BinderSource.Write(package), Encoding.UTF8));
            output.AddSource("PackageBinders.g.cs", SourceText.From(BinderSource.WriteAll(index.Packages), Encoding.UTF8));
        });
        // Each layout waits for the index of all, since it may refer to items in other files.
        context.RegisterSourceOutput(layouts.Combine(all).Combine(derived), static (output, input) =>
        {
            var ((file, index), derived) = input;
            // A copy, because the file's own list may serve a later run, where the link problems
            // would pile up.
            var problems = new List<LayoutProblem>(file.Problems);
            foreach (var item in file.Items)
                index.Links.Check(item, problems);

            Report(output, problems);
            var source = ClassSource.Write(file, index, derived);
            // The package is part of the name because two packages may have layouts of the same
            // name, and the compiler refuses a name given twice.
            if (source.Length > 0)
                output.AddSource(
                    $"{file.Package}.{Path.GetFileNameWithoutExtension(file.Path)}.g.cs", SourceText.From(source, Encoding.UTF8));
        });
    }

    internal static string PackageOf(string path) => Path.GetFileName(Path.GetDirectoryName(path)!);

    /// <summary>
    /// A layout lies one folder below `ui`, as in `ui/CommonUI/Main.xml`; only the shared styles
    /// lie in `ui` itself.
    /// </summary>
    private static bool IsLayout(string path) =>
        IsShared(path) || Path.GetFileName(Path.GetDirectoryName(Path.GetDirectoryName(path)!)) == "ui";

    private static bool IsShared(string path) => Path.GetFileName(path) == StylesFile && PackageOf(path) == "ui";

    private static HashSet<string> ReadPictures(ImmutableArray<AdditionalText> texts, CancellationToken token)
    {
        var addresses = new HashSet<string>();
        foreach (var text in texts)
        {
            foreach (var line in (text.GetText(token)?.ToString() ?? "").Split('\n'))
            {
                // Trim also takes the carriage return that splitting at the line feed leaves.
                var path = line.Trim().Split('/', '\\');
                if (path.Length > 1)
                    addresses.Add($"ui://{path[0]}/{path[path.Length - 1]}");
            }
        }

        return addresses;
    }

    private static LayoutPackages ReadShared(ImmutableArray<AdditionalText> texts, CancellationToken token)
    {
        var problems = new List<LayoutProblem>();
        var styles = texts.Length == 0
            ? new LayoutStyles()
            : LayoutStyles.Read(texts[0].Path, texts[0].GetText(token)?.ToString() ?? "", problems);
        return new LayoutPackages(styles, problems);
    }

    private static LayoutPackages ReadPackages(ImmutableArray<AdditionalText> texts, LayoutPackages shared, CancellationToken token)
    {
        // Add appends to this list, so it starts as a copy and the shared result stays as it was.
        var result = new LayoutPackages(shared.Shared, new List<LayoutProblem>(shared.Problems));
        foreach (var text in texts)
            result.Add(PackageOf(text.Path), text.Path, text.GetText(token)?.ToString() ?? "");
        return result;
    }

    private static void Report(SourceProductionContext output, List<LayoutProblem> problems)
    {
        foreach (var problem in problems)
        {
            var place = new LinePosition(Math.Max(0, problem.Line - 1), Math.Max(0, problem.Column - 1));
            var location = Location.Create(problem.File, default, new LinePositionSpan(place, place));
            output.ReportDiagnostic(Diagnostic.Create(Mistake, location, problem.Text));
        }
    }
}
