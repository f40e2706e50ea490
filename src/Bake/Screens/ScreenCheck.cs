/*
 * Compares the packages in the content folder with the game's UI classes and with the texts in its
 * compiled code. The constructor reads the packages and prepares the lookups; then FindMistakes
 * creates every item except fonts and checks the texts method by method, while FindUndrawn only
 * lists picture addresses that lead nowhere. Mistakes collect in one list, which FindMistakes
 * sorts by file and line. Creating the items works on static state of the engine, so nothing else
 * may use that meanwhile.
 */
using System.Text.RegularExpressions;
using Bake.Pictures;
using Engine;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Layouts;
using Game.UI;

namespace Bake.Screens;

/// <summary>
/// Checks that layouts and code agree: creates every item with its class, and looks up every page, label, address, sound and figure that
/// code names. Otherwise a mistake would only show when somebody opens that screen.
/// </summary>
internal sealed partial class ScreenCheck
{
    private readonly ContentFolder content;
    private readonly Dictionary<string, LayoutPackage> packages;
    private readonly LayoutLinks links;
    private readonly HashSet<string> sounds;
    private readonly HashSet<string> figures;
    private readonly List<ContentException> mistakes = [];

    public ScreenCheck(ContentFolder content)
    {
        this.content = content;
        var job = new BakeJob(content);
        packages = content.Folders("ui").Union(content.Folders("art")).Select(name => Read(name, job))
            .ToDictionary(package => package.Name);
        // The job has its mistakes only now: Select is lazy, and it is ToDictionary that makes it
        // read the packages.
        mistakes.AddRange(job.Mistakes);
        sounds = content.Sounds().ToHashSet();
        figures = content.Figures().ToHashSet();
        // Each picture goes in under two addresses, one by names and one by ids, so that lookups
        // find both forms.
        links = new LayoutLinks(packages.Values, packages.Values.SelectMany(package => package.Pictures.SelectMany(picture => new[]
        {
            $"ui://{package.Name}/{picture.Name}", $"ui://{package.Id}{picture.Id}",
        })).ToHashSet());
    }

    public IReadOnlyList<ContentException> FindMistakes()
    {
        BuildEverything();
        // Check needs the texts of one method together, to pair a package name with the item names
        // beside it.
        foreach (var method in Words().GroupBy(word => word.Method))
            Check(method.ToList());
        return mistakes.OrderBy(mistake => mistake.File, StringComparer.Ordinal).ThenBy(mistake => mistake.Line).ToList();
    }

    /// <summary>Missing pictures that layouts or code show. They appear as labelled frames in the game.</summary>
    public IEnumerable<string> FindUndrawn() => packages.Values.SelectMany(package => package.Items).SelectMany(PicturesOf)
        .Concat(Words().Select(word => word.Text).Where(text => PictureAddress().IsMatch(text)))
        .Where(address => address.Length > 0 && !links.Has(address) && !IsFamily(address)).Distinct().Order(StringComparer.Ordinal);

    private static LayoutPackage Read(string name, BakeJob job)
    {
        var package = PackageKind.ReadLayouts(name, job);
        foreach (var file in PackageKind.Pictures(name, job))
        {
            var picture = Path.GetFileNameWithoutExtension(file);
            // The id must come out as in PackageKind.Read, or addresses would be judged by ids
            // that the baked package lacks. The drawing isn't rendered, as lookups need no real
            // size.
            var id = GivenId().Match(job.Text(file)) is { Success: true } given ? given.Groups[1].Value : LayoutPackage.IdFor(picture);
            package.Pictures.Add(new LayoutPicture { Name = picture, Id = id, Width = 1, Height = 1, FullWidth = 1, FullHeight = 1 });
        }

        return package;
    }

    /// <summary>Whether the game adds a number to the address: "ui://EventIconUI/Emblem" for "Emblem1" and others.</summary>
    private bool IsFamily(string address) => address.Split('/') is [_, _, var name, _] && packages.TryGetValue(name, out var package)
        && package.Pictures.Exists(picture => $"ui://{package.Name}/{picture.Name}" is var drawn
            && drawn.Length > address.Length && drawn.StartsWith(address, StringComparison.Ordinal) && char.IsAsciiDigit(drawn[address.Length]));

    private static IEnumerable<CodeWord> Words()
    {
        using var code = new CodeWords(typeof(PackageBinders).Assembly.Location);
        // The list is filled before the reader is disposed; a lazy result would read from closed
        // files.
        return code.Read().ToList();
    }

    private static IEnumerable<string> PicturesOf(LayoutItem item)
    {
        foreach (var element in item.Elements.SelectMany(each => each.Cells.Append(each)))
        {
            foreach (var setting in element.Settings)
            {
                if (setting.Property is LayoutProperty.Source or LayoutProperty.Icon)
                    yield return setting.Value.Text!;
            }

            foreach (var binding in element.Bindings)
            {
                foreach (var value in binding.Values)
                {
                    // A binding may lack a value or its text; these are passed over.
                    if (binding.Property is LayoutProperty.Source or LayoutProperty.Icon && value?.Text is { } address)
                        yield return address;
                }
            }
        }

        foreach (var frame in item.Frames)
            yield return frame;
    }

    private void BuildEverything()
    {
        GameLoop.Reset();
        PackageBinders.BindAll();
        // All packages are added before any item is created, so that an item which refers to
        // another package can find it. Writing and reopening sends the layouts through the same
        // format as the baked file; the look doesn't matter, so each texture is white.
        foreach (var package in packages.Values)
            UIPackages.Add(LayoutFile.Open(LayoutFile.Write(package)), _ => Texture.White);

        LayoutItem? item = null;
        // Whatever is logged, at any level, becomes a mistake of the item being created, so the
        // variable must be set before Create.
        void Hear(LogLevel level, string text) => mistakes.Add(new ContentException(item!.File, item.Line, text));
        Log.Written += Hear;
        UIComponent.SetsUp = false;
        foreach (var package in packages.Values)
        {
            foreach (var each in package.Items.Where(each => each.Kind != LayoutKind.Font))
            {
                item = each;
                UIPackages.Create(package.Name, each.Name)?.Dispose();
            }
        }

        // If Hear stayed attached, later messages would be blamed on the last item.
        UIComponent.SetsUp = true;
        Log.Written -= Hear;
        GameLoop.Reset();
    }

    private void Check(List<CodeWord> method)
    {
        // The first package name in a method goes for all its item names, wherever they stand.
        // Without one, they are not looked up as items.
        var package = method.Find(word => word.Call == "set_PackageName")?.Text;
        foreach (var word in method)
        {
            if (word.Call == "set_ResourceName" && package != null)
                CheckItem(word, package, word.Text);
            else if (word.Call is "set_SelectedPage" or "SetHook" or "SetValue")
                CheckMember(word);
            else if (word.Call is "playSFX" or "playMusic" && !sounds.Contains(word.Text))
                Report(word, $"there is no sound '{word.Text}'");
            else if (FigureName().IsMatch(word.Text) && !figures.Contains(word.Text))
                Report(word, $"there is no figure '{word.Text}'");
            else if (ItemAddress().Match(word.Text) is { Success: true } address && !links.Has(word.Text)
                && packages.Values.FirstOrDefault(each => each.Id == address.Groups[1].Value) is { Items.Count: > 0 } owner)
                Report(word, $"'{owner.Name}' has nothing with the address '{word.Text}'");
        }
    }

    /// <summary>A window may name an item of a package that doesn't exist yet.</summary>
    private void CheckItem(CodeWord word, string package, string item)
    {
        // A package that has pictures but no items passes as well.
        if (packages.GetValueOrDefault(package) is { Items.Count: > 0 } && links.Find($"ui://{package}/{item}") == null)
            Report(word, $"'{package}' has no '{item}'");
    }

    private void CheckMember(CodeWord word)
    {
        // The owner "MailUI.MailNode" is looked up as item MailNode of package MailUI. A class
        // that is no item is passed over, and so is a member that the item doesn't have.
        if (links.Find("ui://" + word.Owner.Replace('.', '/')) is not { } item)
            return;

        if (word.Call == "set_SelectedPage")
        {
            if (item.Controllers.Find(each => each.Name == word.Member) is { } controller && !controller.Pages.Contains(word.Text))
                Report(word, $"'{word.Member}' of '{item.Name}' has no page '{word.Text}', only {string.Join(", ", controller.Pages)}");
        }
        else if (item.Transitions.Find(each => each.Name == word.Member) is { } transition
            && !transition.Steps.Exists(step => step.Label == word.Text || step.EndLabel == word.Text))
        {
            Report(word, $"'{word.Member}' of '{item.Name}' has no label '{word.Text}'");
        }
    }

    /// <summary>
    /// With the content in /work/content, a text in /work/src/A.cs is reported under src/A.cs.
    /// </summary>
    private void Report(CodeWord word, string mistake) =>
        mistakes.Add(new ContentException(Path.GetRelativePath(Path.GetDirectoryName(content.Root)!, word.File), word.Line, mistake));

    /// <summary>
    /// Group 1 is the package's id of eight characters; five to eleven for the item follow.
    /// Addresses by name have a slash and don't match.
    /// </summary>
    [GeneratedRegex("^ui://([a-z0-9]{8})[a-z0-9]{5,11}$")]
    private static partial Regex ItemAddress();

    /// <summary>
    /// Matches "hero12" and "eft_fire_7", but neither "hero" nor "heroic1".
    /// </summary>
    [GeneratedRegex(@"^(eft_[a-z]+_|hero|enemy)\d+$")]
    private static partial Regex FigureName();

    /// <summary>
    /// The slash after the package is required, so addresses by id are left out.
    /// </summary>
    [GeneratedRegex(@"^ui://\w+/[\w.]+$")]
    private static partial Regex PictureAddress();

    [GeneratedRegex("data-id=\"([^\"]+)\"")]
    private static partial Regex GivenId();
}
