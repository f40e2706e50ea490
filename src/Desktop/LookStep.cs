using System.Globalization;
using System.Numerics;
using Engine.UI;

namespace Desktop;

/// <summary>The script steps `look`, which lists what can be tapped, and `look 750 1500`, which lists what is drawn at that place.</summary>
internal static class LookStep
{
    public const string Forms = "look, look X Y";

    /// <returns>Null for any other step.</returns>
    public static Action? Read(string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
    {
        ["look"] => Look,
        ["look", var x, var y] when Number(x) is { } left && Number(y) is { } top => () => LookAt(new Vector2(left, top)),
        _ => null,
    };

    private static float? Number(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static void Look()
    {
        foreach (var thing in UIRoot.VisibleIn(UIRoot.Instance.TopWindow ?? (UIComponent)UIRoot.Instance))
        {
            if (thing is not Button && !thing.Clicked.HasHandlers || !UIRoot.Instance.IsInReach(thing))
                continue;

            var place = thing.ToScreen(thing.Size / 2);
            Console.WriteLine($"{place.X:0} {place.Y:0} {thing.Name} {thing.GetType().Name} {thing.Text}");
        }
    }

    /// <summary>Lists the pictures and texts at a place, the topmost first, each with the layout item in which it is written.</summary>
    private static void LookAt(Vector2 place)
    {
        var isEmpty = true;
        foreach (var thing in UIRoot.VisibleIn(UIRoot.Instance))
        {
            var (from, to) = (thing.ToScreen(Vector2.Zero), thing.ToScreen(thing.Size));
            if (thing is UIComponent || thing.Parent is { Alpha: 0 } || place.X < from.X || place.Y < from.Y || place.X > to.X || place.Y > to.Y)
                continue;

            // A layout's class has the name of its item, its namespace that of the package.
            var item = thing.Parent;
            while (item != null && item.GetType().Assembly == typeof(UIObject).Assembly)
                item = item.Parent;
            var layout = item == null ? "no layout" : $"item {item.GetType().Name} of content/ui/{item.GetType().Namespace}";
            Console.WriteLine($"{thing.GetType().Name} {thing.Name} {thing.Text}{thing.Icon} in {layout}");
            isEmpty = false;
        }

        if (isEmpty)
            Console.WriteLine("No layout draws anything there: you see the battle.");
    }
}
