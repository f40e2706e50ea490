/*
 * Converts attribute text into typed settings and holds the helpers the other readers share.
 * ReadSettings asks LayoutSchema for the rule of each attribute and TryValue parses the text by
 * the rule's type; outline, shadow and line, which give two settings each, have readers of their
 * own. WithStyles merges style attributes into a copy of a node before it is read. Every reader
 * marks what it consumes, so ReportUnread can name the rest once they are done. Mistakes are
 * collected in problems instead of being thrown, and the readers carry on with a default or skip
 * the setting.
 */
namespace Engine.UI.Layouts;

/// <summary>Attributes with a value of their own, styles, and how mistakes are reported.</summary>
internal sealed partial class LayoutItemReader
{
    private void ReadSettings(LayoutNode node, LayoutKind kind, LayoutUse use, List<LayoutSetting> settings)
    {
        foreach (var attribute in node.Attributes)
        {
            var rule = LayoutSchema.Find(attribute.Name, kind, use);
            // No rule means that the attribute is not valid for this kind and use, or belongs to
            // another reader. It stays unmarked, so that either that reader takes it or
            // ReportUnread reports it.
            if (rule == null)
                continue;

            // Marked even if the value turns out wrong: the name is known, so only the value is to
            // be reported.
            attribute.IsRead = true;
            if (TryValue(rule, attribute.Value, out var value, out var expected))
                settings.Add(new LayoutSetting(rule.Property, value));
            else
                Problem(node, attribute, $"'{attribute.Name}' takes {expected}, not '{attribute.Value}'");
        }

        var isText = kind is LayoutKind.Text or LayoutKind.RichText or LayoutKind.Input;
        // Only elements and pages can have the compound attributes below. For other uses they are
        // not taken and remain unread.
        if ((use & (LayoutUse.Element | LayoutUse.Page)) == 0)
            return;

        if (isText)
        {
            ReadLine(node, "outline", settings, LayoutProperty.OutlineWidth, LayoutProperty.OutlineColor);
            ReadShadow(node, settings);
        }
        else if (kind == LayoutKind.Graph)
        {
            ReadLine(node, "line", settings, LayoutProperty.LineWidth, LayoutProperty.LineColor);
        }
    }

    private bool TryValue(LayoutAttributeRule rule, string text, out LayoutValue value, out string expected)
    {
        // The result is true if the text fits the rule. Each case that can fail sets expected
        // first, since ReadSettings and ReadChanges put it into their message.
        value = default;
        expected = "";
        float[] numbers;
        switch (rule.Type)
        {
            case LayoutValueType.Number:
                expected = "a number";
                if (!LayoutText.TryNumber(text, out var number))
                    return false;

                value = new LayoutValue(number);
                return true;

            case LayoutValueType.Pair:
            case LayoutValueType.Point:
                expected = rule.Type == LayoutValueType.Pair ? "one or two numbers" : "two numbers";
                if (!LayoutText.TryNumbers(text, out numbers) || numbers.Length > 2
                    || (numbers.Length < 2 && rule.Type == LayoutValueType.Point))
                    return false;

                // First and last number: a pair written "5" gives 5 and 5, and "5 8" gives 5 and
                // 8. A point with one number was refused above.
                value = new LayoutValue(numbers[0], numbers[numbers.Length - 1]);
                return true;

            case LayoutValueType.Edges:
                expected = "one, two or four numbers";
                return TryEdges(text, out value);

            case LayoutValueType.Flag:
                expected = "true or false";
                // The value is filled in before the text is checked, so it means something only
                // when the result is true. "True" or "1" is refused.
                value = new LayoutValue(text == "true" ? 1 : 0);
                return text is "true" or "false";

            case LayoutValueType.Tint:
                expected = "#RRGGBB, #RRGGBBAA or one of the named colours";
                return styles.TryColor(text, out value);

            case LayoutValueType.Choice:
                var names = Enum.GetNames(rule.Choices!);
                // The names are shown the way they are written in a layout, "out-quad" for
                // OutQuad.
                expected = "one of " + string.Join(", ", Array.ConvertAll(names, Hyphenated));
                var found = LayoutText.TryChoice(rule.Choices!, text, out var choice);
                value = new LayoutValue(choice);
                return found;

            case LayoutValueType.Address:
                // Empty text stays empty and does not get the package prefix, so it can stand for
                // no address.
                value = new LayoutValue(text.Length == 0 ? "" : Address(text));
                return true;

            case LayoutValueType.PageChoice:
                expected = "pages of the nested item, such as \"quality:red; mark:new\"";
                // Only the form is checked, as the controllers are those of the nested item. Each
                // part needs a colon with something before it; a ";" at the end leaves an empty
                // part and is refused.
                foreach (var choiceText in text.Split(';'))
                {
                    if (choiceText.IndexOf(':') <= 0)
                        return false;
                }

                value = new LayoutValue(text);
                return true;

            default:
                // An attribute holds a line break as a backslash and an n, which become one
                // newline character here.
                value = new LayoutValue(text.Replace("\\n", "\n"));
                return true;
        }
    }

    private static string Hyphenated(string name)
    {
        var text = new System.Text.StringBuilder();
        foreach (var letter in name)
        {
            // A hyphen goes before each capital but the first letter: InOutSine becomes
            // "in-out-sine". Two capitals in a row would be split as well.
            if (char.IsUpper(letter) && text.Length > 0)
                text.Append('-');
            text.Append(char.ToLowerInvariant(letter));
        }

        return text.ToString();
    }

    /// <summary>"5 ink": a width and a colour. "0" is none.</summary>
    private void ReadLine(
        LayoutNode node, string name, List<LayoutSetting> settings, LayoutProperty widthProperty, LayoutProperty colorProperty)
    {
        if (node.Take(name) is not { } attribute)
            return;

        var text = attribute.Value.Trim();
        // Without a space the whole text is the width, the colour is not parsed and no colour
        // setting is added, so "0" gives one setting and "5 ink" gives two.
        var space = text.IndexOf(' ');
        var color = default(LayoutValue);
        if (!LayoutText.TryNumber(space < 0 ? text : text.Substring(0, space), out var width)
            || (space > 0 && !styles.TryColor(text.Substring(space), out color)))
        {
            Problem(node, attribute, $"'{name}' takes a width and a colour, such as \"5 ink\"");
            return;
        }

        settings.Add(new LayoutSetting(widthProperty, new LayoutValue(width)));
        if (space > 0)
            settings.Add(new LayoutSetting(colorProperty, color));
    }

    private void ReadShadow(LayoutNode node, List<LayoutSetting> settings)
    {
        if (node.Take("shadow") is not { } attribute)
            return;

        var words = LayoutText.Words(attribute.Value);
        // The first two words are the distances and all the others together are the colour, which
        // may thus have several words. The length test comes first and guards the indexing.
        if (words.Length < 3 || !LayoutText.TryNumber(words[0], out var x) || !LayoutText.TryNumber(words[1], out var y)
            || !styles.TryColor(string.Join(" ", words, 2, words.Length - 2), out var color))
        {
            Problem(node, attribute, "'shadow' takes two distances and a colour, such as \"2 3 ink\"");
            return;
        }

        settings.Add(new LayoutSetting(LayoutProperty.ShadowOffset, new LayoutValue(x, y)));
        settings.Add(new LayoutSetting(LayoutProperty.ShadowColor, color));
    }

    /// <summary>The element with the attributes of its styles; its own come last and win.</summary>
    private LayoutNode WithStyles(LayoutNode node)
    {
        if (node.Take("style") is not { } style)
            return node;

        // Replacing "{}" by itself changes no text; it is a way to get a copy. The styles are
        // added to that copy, so the node itself does not gain attributes and can be read again.
        var copy = node.Replace("{}", "{}");
        // The names are resolved here, so the attribute is dropped from the copy, where
        // ReportUnread might otherwise find it.
        copy.Attributes.RemoveAll(attribute => attribute.Name == "style");
        AddStyles(node, style, copy, 0);
        return copy;
    }

    private void AddStyles(LayoutNode user, LayoutAttribute names, LayoutNode copy, int depth)
    {
        var words = LayoutText.Words(names.Value);
        // Attributes are only added when missing, so whatever comes first wins. The copy starts
        // with the element's own; then the styles go from right to left, so for "a b" the values
        // of b beat those of a.
        for (var i = words.Length - 1; i >= 0; i--)
        {
            var found = styles.Find(words[i]);
            // The depth limit ends the recursion when styles are based on each other in a circle;
            // this too is reported as a missing style.
            if (found == null || depth > 8)
            {
                Problem(user, names, $"there is no style '{words[i]}'");
                continue;
            }

            foreach (var attribute in found.Attributes)
            {
                // The copied attribute gets the position of the style attribute that named it, so
                // a wrong value is reported where the style is used. That also fits Problem, which
                // pairs the position with the file of the node.
                if (attribute.Name is not ("name" or "style") && copy.Find(attribute.Name) == null)
                    copy.Attributes.Add(new LayoutAttribute(attribute.Name, attribute.Value, names.Line, names.Column));
            }

            // The basis comes after the style's own attributes and so only fills gaps. It is still
            // handled before the styles further left, and beats them too.
            if (found.Find("style") is { } basis)
                AddStyles(user, new LayoutAttribute(basis.Name, basis.Value, names.Line, names.Column), copy, depth + 1);
        }
    }

    /// <summary>The full address of a picture or item: its own package unless another one is named.</summary>
    private string Address(string text)
    {
        if (text.StartsWith("ui://", StringComparison.Ordinal))
            return text;

        return text.IndexOf('/') >= 0 ? "ui://" + text : $"ui://{package}/{text}";
    }

    private string Required(LayoutNode node, string name)
    {
        // Gives an empty string after reporting, so callers can go on without a null check and
        // find further mistakes in the same pass.
        var value = Optional(node, name);
        if (value == null)
            Problem(node, $"<{node.Tag}> needs the attribute '{name}'");
        return value ?? "";
    }

    private static string? Optional(LayoutNode node, string name) => node.Take(name)?.Value;

    private float Number(LayoutNode node, string name, float otherwise)
    {
        if (node.Take(name) is not { } attribute)
            return otherwise;

        if (LayoutText.TryNumber(attribute.Value, out var number))
            return number;

        // A malformed number is reported and then treated like a missing one.
        Problem(node, attribute, $"'{name}' takes a number");
        return otherwise;
    }

    private void ReportUnread(LayoutNode node)
    {
        // Call this only after all readers of the node have run, as anything they have not marked
        // by then counts as a mistake.
        foreach (var attribute in node.Attributes)
        {
            if (!attribute.IsRead)
                Problem(node, attribute, $"<{node.Tag}> has no attribute '{attribute.Name}' here");
        }
    }

    private void Problem(LayoutNode node, string text) => Problem(node.File, node.Line, node.Column, text);

    private void Problem(LayoutNode node, LayoutAttribute attribute, string text) =>
        Problem(node.File, attribute.Line, attribute.Column, text);

    private void Problem(string file, int line, int column, string text)
    {
        // Repeated elements and pages repeat their mistakes.
        if (!problems.Exists(other => other.Line == line && other.Column == column && other.File == file))
            problems.Add(new LayoutProblem(file, line, column, text));
    }

    /// <summary>
    /// Relies on the order of LayoutKind: the component kinds must stand up to and including
    /// ComboBox, and the others after it.
    /// </summary>
    private static bool IsComponent(LayoutKind kind) => kind <= LayoutKind.ComboBox;

    private static bool TryKind(LayoutNode node, out LayoutKind kind)
    {
        // The four group tags give the same kind, so whoever needs to tell a row from a grid has
        // to look at the tag. The null for an unknown tag keeps it apart from the kind with the
        // value 0.
        var found = node.Tag switch
        {
            "component" => LayoutKind.Component,
            "button" => LayoutKind.Button,
            "label" => LayoutKind.Label,
            "progress" => LayoutKind.ProgressBar,
            "combo" => LayoutKind.ComboBox,
            "list" => LayoutKind.List,
            "image" => LayoutKind.Image,
            "loader" => LayoutKind.Loader,
            "text" => LayoutKind.Text,
            "richtext" => LayoutKind.RichText,
            "input" => LayoutKind.Input,
            "graph" => LayoutKind.Graph,
            "movie" => LayoutKind.Movie,
            "row" or "column" or "grid" or "group" => LayoutKind.Group,
            _ => (LayoutKind?)null,
        };
        kind = found ?? default;
        return found != null;
    }
}
