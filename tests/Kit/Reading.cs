using System.Text.RegularExpressions;

namespace TestKit;

/// <summary>
/// What a view tells the player, as text: a line for each row of a list, each button and each text outside of them. A line has the texts,
/// pictures (in angle brackets), bars and selected pages (in braces) from the front to the back.
/// </summary>
internal static partial class Reading
{
    public static List<string> Of(UIComponent view) => [.. Lines(view).Where(static line => line.Length > 0)];

    private static IEnumerable<string> Lines(UIComponent view) => ShownIn(view).SelectMany(child =>
        child is UIComponent inner && IsLarge(inner) ? Lines(inner) : [string.Join(' ', Words(child))]);

    /// <summary>Whether it is more than a button or a row: a part of the page, or a row with a list of buttons in it.</summary>
    private static bool IsLarge(UIComponent part) => part is not (Button or ProgressBar)
        && (part.Parent is not UIList || UIRoot.VisibleIn(part).OfType<UIList>().Any(static list => list.ItemCount > 1 && list.Children[0] is Button));

    private static IEnumerable<UIObject> ShownIn(UIComponent view) => view.Children.Where(static child => child is { IsInView: true, Alpha: > 0 });

    private static IEnumerable<string> Words(UIObject thing)
    {
        if (thing.Greyed)
            yield return "(grey)";
        switch (thing)
        {
            case TextField or TextInput:
                if (thing.Text.Length > 0)
                    yield return Lasting(thing.Text);
                break;
            case Loader { Url.Length: > 0 } loader:
                yield return $"<{(UIPackages.GetPicture(loader.Url) is { } picture ? picture.Name : loader.Url).Split('/')[^1]}>";
                break;
            case UIComponent component:
                if (component is ProgressBar bar)
                    yield return $"[{bar.Share:0.00}]";
                for (var i = 0; component.GetController(i) is { } pages; i++)
                {
                    if (pages.SelectedIndex > 0)
                        yield return $"{{{pages.Name}={pages.SelectedPage}}}";
                }

                foreach (var word in ShownIn(component).SelectMany(Words))
                    yield return word;
                break;
        }
    }

    /// <summary>The text without what differs each time: the player's folder and number, and the seconds of a clock.</summary>
    private static string Lasting(string text) =>
        Changing().Replace(text.ReplaceLineEndings("⏎").Replace(Folders.PersistentPath, "(his folder)"), "..");

    [GeneratedRegex(@"(?<!\d)\d{9}(?!\d)|(?<=\d\d:\d\d:)\d\d|\d+(?=秒後)")]
    private static partial Regex Changing();
}
