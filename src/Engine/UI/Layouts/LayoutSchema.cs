/*
 * Holds the table that says which attributes a layout may use, on which kinds of element, in which
 * places, and how their text is to be read. Each row is a LayoutAttributeRule that ties a name to
 * one property and limits it with two bit sets, LayoutKinds and LayoutUse. Find walks the rows
 * from the top and returns the first that fits a name, a kind and a place, so one name can have
 * several rows. IsForElements asks by property instead and counts only rows that allow an element
 * and share a kind with Items, so the list's own "clip" row does not make Clip an element
 * property.
 */
namespace Engine.UI.Layouts;

// Inside the namespace, so that these names win over the types of the toolkit.
using static LayoutKinds;
using static LayoutProperty;
using static LayoutUse;
using static LayoutValueType;

/// <summary>
/// One bit for each kind, at the position given by the kind's number, so that Find can test a kind
/// with a single shift. The shift count of an int wraps at 32, so the numbers have to stay within 0
/// to 31: kind 32 would share the bit of kind 0.
/// </summary>
[Flags]
internal enum LayoutKinds
{
    Component = 1 << LayoutKind.Component,
    Button = 1 << LayoutKind.Button,
    Label = 1 << LayoutKind.Label,
    Progress = 1 << LayoutKind.ProgressBar,
    Combo = 1 << LayoutKind.ComboBox,
    List = 1 << LayoutKind.List,
    Image = 1 << LayoutKind.Image,
    Loader = 1 << LayoutKind.Loader,
    Input = 1 << LayoutKind.Input,
    Graph = 1 << LayoutKind.Graph,
    Movie = 1 << LayoutKind.Movie,
    Flowing = 1 << LayoutKind.Group,
    /// <summary>
    /// Input counts as a text, so a row for Texts such as "font" fits it too, while a row for Input
    /// alone, such as "prompt", fits no plain text.
    /// </summary>
    Texts = 1 << LayoutKind.Text | 1 << LayoutKind.RichText | Input,
    Pictures = Image | Loader,
    /// <summary>
    /// List is left out, which is why "clip", "padding", "scroll" and "snap" have a second row for
    /// it.
    /// </summary>
    Items = Component | Button | Label | Progress | Combo,
    /// <summary>
    /// Sets all 32 bits, so it also fits a kind that has no name of its own here.
    /// </summary>
    All = -1,
}

/// <summary>Where an attribute may stand.</summary>
[Flags]
internal enum LayoutUse
{
    /// <summary>On an element inside an item.</summary>
    Element = 1,

    /// <summary>On the item itself, where it is defined.</summary>
    Item = 2,

    /// <summary>In &lt;on&gt;: may differ from page to page.</summary>
    Page = 4,

    /// <summary>In &lt;tween&gt;, from one value to another.</summary>
    Tween = 8,

    /// <summary>In &lt;set&gt;.</summary>
    Set = 16,

    /// <summary>
    /// Covers 1 and 2 only. A row that also allows pages, tweens or sets has to add those bits
    /// itself, as "touchable" does with Page and Set.
    /// </summary>
    Anywhere = Element | Item,
    /// <summary>
    /// Rows use it for numbers, pairs and tints, which have values in between that a tween can pass
    /// through. Flags, words and addresses that may change name Page or Set instead.
    /// </summary>
    Changing = Page | Tween | Set,
}

internal enum LayoutValueType
{
    Number,

    /// <summary>Two numbers, or one that counts for both.</summary>
    Pair,

    /// <summary>Two numbers, both written.</summary>
    Point,

    /// <summary>Left, top, right, bottom; or across and along; or one for all.</summary>
    Edges,
    Flag,
    Tint,
    Words,
    /// <summary>
    /// A word that names a member of an enum. The row has to give that enum as Choices.
    /// </summary>
    Choice,
    Address,

    /// <summary>Pages of the controllers of a nested item.</summary>
    PageChoice,
}

/// <summary>One attribute of the format.</summary>
internal sealed class LayoutAttributeRule
{
    public readonly string Name;
    public readonly LayoutProperty Property;
    public readonly LayoutValueType Type;
    public readonly LayoutKinds Kinds;
    /// <summary>
    /// One bit in common with the place asked for is enough for a match.
    /// </summary>
    public readonly LayoutUse Use;
    /// <summary>
    /// Set for rows of type Choice and null for the others. LayoutText.TryChoice can look up a word
    /// in such a type.
    /// </summary>
    public readonly Type? Choices;

    /// <summary>
    /// With the defaults a rule holds for elements only, so an attribute that the item's definition
    /// may carry has to say Item or Anywhere.
    /// </summary>
    public LayoutAttributeRule(
        string name, LayoutProperty property, LayoutValueType type, LayoutKinds kinds, LayoutUse use = Element, Type? choices = null)
    {
        Name = name;
        Property = property;
        Type = type;
        Kinds = kinds;
        Use = use;
        Choices = choices;
    }
}

/// <summary>Every attribute that sets a single property. Places, sizes, outlines and the like are read by hand.</summary>
internal static class LayoutSchema
{
    /// <summary>
    /// Rows that share a name must not overlap in both kind and use, because Find stops at the
    /// first and would never reach the later one. "autosize" is a flag on a loader but a choice on
    /// texts; "opaque" has one row for definitions and one for list elements.
    /// </summary>
    public static readonly LayoutAttributeRule[] Rules =
    {
        new("visible", Visible, Flag, All, Element | Set),
        new("touchable", Touchable, Flag, All, Anywhere | Page | Set),
        new("greyed", Greyed, Flag, All, Anywhere | Page | Set),
        new("alpha", Alpha, Number, All, Anywhere | Changing),
        new("rotation", Rotation, Number, All, Element | Changing),
        new("scale", Scale, Pair, All, Element | Changing),
        new("pivot", Pivot, Pair, All, Anywhere),
        new("anchor", PivotIsAnchor, Flag, All, Anywhere),
        new("blend", Blend, Choice, All, Element, typeof(UI.Blend)),
        new("order", Order, Number, All),
        new("min", MinSize, Pair, All, Anywhere),
        new("grow", Grow, Number, All),

        new("src", Source, Address, Pictures | Movie, Element | Page | Set),
        new("color", Color, Tint, Pictures | Texts | Graph | Movie, Element | Changing),
        new("flip", Flip, Choice, Pictures | Movie, Element, typeof(UI.Flip)),
        new("amount", FillAmount, Number, Pictures, Element | Changing),
        new("amount-by", FillMethod, Choice, Pictures, Element, typeof(UI.FillMethod)),
        new("amount-from", FillFrom, Choice, Pictures, Element, typeof(UI.FillFrom)),
        new("clockwise", Clockwise, Flag, Pictures),
        new("fit", Fit, Choice, LayoutKinds.Loader, Element, typeof(UI.Fit)),
        new("align", Align, Choice, Texts | LayoutKinds.Loader | List | Flowing, Anywhere, typeof(UI.Align)),
        new("valign", VerticalAlign, Choice, Texts | LayoutKinds.Loader | List, Anywhere, typeof(UI.Align)),
        new("autosize", AutoSize, Flag, LayoutKinds.Loader),
        new("frame", Frame, Number, Movie, Element | Page | Set),
        new("playing", Playing, Flag, Movie, Element | Page | Set),
        new("shape", Shape, Choice, Graph, Element, typeof(GraphShape)),
        new("corner", Corner, Number, Graph),

        new("text", Text, Words, Texts, Element | Page | Set),
        new("font", Font, Words, Texts),
        new("font-size", FontSize, Number, Texts, Element | Page),
        new("line", LineHeight, Number, Texts),
        new("spacing", LetterSpacing, Number, Texts),
        new("thicken", Thicken, Number, Texts),
        new("bold", Bold, Flag, Texts),
        new("italic", Italic, Flag, Texts),
        new("underline", Underline, Flag, Texts),
        new("single-line", SingleLine, Flag, Texts),
        new("balanced", Balanced, Flag, Texts),
        new("autosize", TextAutoSize, Choice, Texts, Element, typeof(UI.AutoSize)),
        new("prompt", Prompt, Words, Input),
        new("max-length", MaxLength, Number, Input),
        new("allowed", Allowed, Words, Input),
        new("password", Password, Flag, Input),

        new("opaque", Opaque, Flag, Items | List, Item),
        new("opaque", Opaque, Flag, List),
        new("clip", Clip, Flag, Items, Item),
        new("clip", Clip, Flag, List),
        new("padding", Padding, Edges, Items, Item),
        new("padding", Padding, Edges, List | Flowing),
        new("scroll", Scroll, Choice, Items, Item, typeof(ScrollAxis)),
        new("scroll", Scroll, Choice, List, Element, typeof(ScrollAxis)),
        new("snap", ScrollSnap, Flag, Items, Item),
        new("snap", ScrollSnap, Flag, List),

        new("title", Title, Words, Items, Element | Page | Set),
        new("icon", Icon, Address, Items, Element | Page | Set),
        new("title-color", TitleColor, Tint, Items, Element | Changing),
        new("title-size", TitleFontSize, Number, Items, Element | Page),
        new("selected", Selected, Flag, Button, Element | Page | Set),
        new("pages", Pages, PageChoice, Items, Element | Page | Set),
        new("mode", Mode, Choice, Button, Anywhere, typeof(ButtonMode)),
        new("toggles", Toggles, Flag, Button, Anywhere),
        new("sound", Sound, Words, Button, Anywhere),
        new("volume", SoundVolume, Number, Button, Anywhere),
        new("title-form", TitleForm, Choice, Progress, Anywhere, typeof(UI.TitleForm)),
        new("min-value", MinValue, Number, Progress, Anywhere),
        new("max-value", MaxValue, Number, Progress, Anywhere),
        new("value", Value, Number, Progress, Anywhere),
        new("reverse", Reverse, Flag, Progress, Anywhere),
        new("popup", Popup, Address, Combo, Anywhere),

        new("item", ItemUrl, Address, List),
        new("layout", Layout, Choice, List, Element, typeof(ListLayout)),
        new("gap", Gap, Pair, List | Flowing),
        new("columns", Columns, Number, List | Flowing),
        new("lines", Lines, Number, List),
        new("select", Selection, Choice, List, Element, typeof(UI.Selection)),
        new("draw-order", DrawOrder, Choice, List, Element, typeof(UI.DrawOrder)),
        new("skip-hidden", SkipHidden, Flag, List | Flowing),
        new("justify", Justify, Choice, Flowing, Element, typeof(UI.Justify)),

        new("position", Position, Point, All, Tween | Set),
        new("move", Move, Point, All, Tween | Set),
        new("size", Size, Point, All, Tween | Set),
    };

    /// <summary>
    /// Compares names exactly, case included. Null means that no row fits, and does not tell an
    /// unknown name from one that is not allowed on this kind or in this place.
    /// </summary>
    public static LayoutAttributeRule? Find(string attribute, LayoutKind kind, LayoutUse use)
    {
        foreach (var rule in Rules)
        {
            // The shift binds tighter than the &. For "clip" on a Button element, the first row
            // fails on use (Item & Element is 0) and the second on kind (List only), so the result
            // is null.
            if (rule.Name == attribute && (rule.Use & use) != 0 && ((int)rule.Kinds & 1 << (int)kind) != 0)
                return rule;
        }

        return null;
    }

    /// <summary>False for what only the definition of an item may say.</summary>
    public static bool IsForElements(LayoutProperty property) =>
        Array.Exists(Rules, rule => rule.Property == property && (rule.Use & Element) != 0 && (rule.Kinds & Items) != 0);
}
