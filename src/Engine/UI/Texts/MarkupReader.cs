/*
 * Turns a text with square or angled tags into spans that point into the source text, so tags are
 * not cut out but simply fall between spans. Read goes through three steps that build on one
 * another: FindTags collects tokens in text order, Pair links openings with their ends, and Emit
 * walks the tokens and changes the look as it goes. The steps share static lists that are cleared
 * and refilled, so one Read has to finish before another begins. Link targets go into a separate
 * list, and a look refers to them by index.
 */
using System.Globalization;

namespace Engine.UI.Texts;

/// <summary>
/// Splits a text into spans. Unknown tags and those without their other half stay plain text: names of guilds and places stand
/// in square brackets.
/// </summary>
internal static class MarkupReader
{
    /// <summary>
    /// None has to stay the first value: default(Token) then means "no tag", which ReadAngled
    /// relies on. Escape tokens carry None too, so Do changes nothing for them.
    /// </summary>
    private enum Tag { None, Color, Size, Bold, Italic, Underline, Link, Picture }

    /// <summary>
    /// In text order and without overlap, since FindTags goes on behind the end of a token it has
    /// accepted.
    /// </summary>
    private static readonly List<Token> Tokens = [];
    /// <summary>
    /// Indices into Tokens of openings that still wait for their end, the newest last.
    /// </summary>
    private static readonly List<int> Open = [];

    /// <summary>For each token, the look before it.</summary>
    private static readonly List<TextLook> Looks = [];

    public static void Read(string text, in TextLook look, List<TextSpan> spans, List<string> links)
    {
        spans.Clear();
        links.Clear();
        // Without a bracket there is neither a tag nor an escape, as a backslash only counts
        // before one. An empty text also leaves here, with one span of length 0, while a text of
        // nothing but tags ends up with no spans.
        if (text.AsSpan().IndexOfAny('[', '<') < 0)
        {
            spans.Add(new TextSpan { Length = text.Length, Look = look });
            return;
        }

        FindTags(text);
        Pair();
        Emit(text, look, spans, links);
    }

    private static void FindTags(string text)
    {
        Tokens.Clear();
        for (var at = 0; at < text.Length; at++)
        {
            var letter = text[at];
            if (letter == '\\' && at + 1 < text.Length && text[at + 1] is '[' or '<')
            {
                // The token covers just the backslash, so Emit leaves that out and the bracket
                // becomes ordinary text. Other only has to be non-negative here to get past the
                // check in Emit; it is not used as an index.
                Tokens.Add(new Token { Start = at, Length = 1, IsEscape = true, Other = at });
                // Skips the bracket, which would otherwise be read as the start of a tag.
                at++;
                continue;
            }

            if (letter != '[' && letter != '<')
                continue;

            var end = text.IndexOf(letter == '[' ? ']' : '>', at);
            if (end < 0)
                continue;

            var body = text.AsSpan(at + 1, end - at - 1);
            var token = letter == '[' ? ReadSquare(body) : ReadAngled(body);
            // The search goes on at the next letter, not behind the closing bracket, so a real tag
            // inside is still found: in "[Guild [b]x[/b]" the first body is "Guild [b", which is
            // no tag, and then "[b]" is read by itself.
            if (token.Tag == Tag.None)
                continue;

            token.Start = at;
            token.Length = end - at + 1;
            token.Other = -1;
            Tokens.Add(token);
            at = end;
        }
    }

    /// <summary>
    /// Names must match exactly, in lower case: "[B]" stays plain text. The value is what follows
    /// the first equals sign, trimmed, or empty without one.
    /// </summary>
    private static Token ReadSquare(ReadOnlySpan<char> body)
    {
        var isEnd = body.StartsWith("/");
        if (isEnd)
            body = body[1..];
        var equals = body.IndexOf('=');
        var name = equals < 0 ? body : body[..equals];
        var value = equals < 0 ? "" : body[(equals + 1)..].Trim().ToString();
        var tag = name switch
        {
            "color" => Tag.Color,
            "size" => Tag.Size,
            "b" => Tag.Bold,
            "i" => Tag.Italic,
            "u" => Tag.Underline,
            "url" => Tag.Link,
            "img" => Tag.Picture,
            _ => Tag.None,
        };
        // A colour that can't be parsed makes the tag plain text, and Do may therefore call
        // Color.Parse without a check. A bad size is treated differently: its tag disappears but
        // changes nothing.
        if (!isEnd && tag == Tag.Color && !Color.TryParse(value, out _))
            tag = Tag.None;
        return new Token { Tag = tag, IsEnd = isEnd, Value = value };
    }

    /// <summary>
    /// Knows only links and pictures, in either case of letters. A link without href gets an empty
    /// address.
    /// </summary>
    private static Token ReadAngled(ReadOnlySpan<char> body)
    {
        if (body.Equals("/a", StringComparison.OrdinalIgnoreCase))
            return new Token { Tag = Tag.Link, IsEnd = true };

        if (body.StartsWith("a ", StringComparison.OrdinalIgnoreCase))
            return new Token { Tag = Tag.Link, Value = Attribute(body[2..], "href") ?? "" };

        // The letter after "img" must end the name, so "<image>" stays plain text while "<img/>"
        // is a picture.
        if (!body.StartsWith("img", StringComparison.OrdinalIgnoreCase) || (body.Length > 3 && body[3] is not (' ' or '/' or '\\')))
            return default;

        body = body[3..].TrimEnd(" /\\");
        return new Token { Tag = Tag.Picture, IsWhole = true, Value = body.ToString() };
    }

    /// <summary>The value of an attribute, with either kind of quotes or none.</summary>
    private static string? Attribute(ReadOnlySpan<char> text, string name)
    {
        // Goes through name=value pairs from the left. With "src='a b' width=10" and the name
        // "width", the quoted value has length 3, so 5 letters with both quotes are skipped and "
        // width=10" remains. A missing closing quote ends the search with null.
        while (text.Length > 0)
        {
            text = text.TrimStart();
            var equals = text.IndexOf('=');
            if (equals < 0)
                return null;

            var found = text[..equals].TrimEnd();
            text = text[(equals + 1)..].TrimStart();
            int length;
            if (text.Length > 0 && text[0] is '\'' or '"')
            {
                length = text[1..].IndexOf(text[0]);
                if (length < 0)
                    return null;

                if (found.Equals(name, StringComparison.OrdinalIgnoreCase))
                    return text.Slice(1, length).ToString();

                text = text[(length + 2)..];
                continue;
            }

            length = text.IndexOf(' ');
            if (length < 0)
                length = text.Length;
            if (found.Equals(name, StringComparison.OrdinalIgnoreCase))
                return text[..length].ToString();

            text = text[length..];
        }

        return null;
    }

    /// <summary>
    /// Matches by kind of tag alone, so "[/url]" can also end an "&lt;a&gt;". Openings passed over
    /// on the way back stay in Open, which lets tags overlap: in "[b][i]x[/b]y[/i]" the tokens 0
    /// and 2 belong together, and 1 and 3.
    /// </summary>
    private static void Pair()
    {
        Open.Clear();
        for (var i = 0; i < Tokens.Count; i++)
        {
            var token = Tokens[i];
            if (token.IsEscape)
                continue;

            if (token.IsWhole)
            {
                // A picture in one tag is its own other half, so that Emit doesn't take it for an
                // unmatched tag.
                SetOther(i, i);
            }
            else if (!token.IsEnd)
            {
                Open.Add(i);
            }
            else
            {
                // A closing tag is rarely far from its opening one, and a text may hold many openings without an end.
                for (var back = Open.Count - 1; back >= Math.Max(0, Open.Count - 64); back--)
                {
                    if (Tokens[Open[back]].Tag != token.Tag)
                        continue;

                    SetOther(Open[back], i);
                    SetOther(i, Open[back]);
                    Open.RemoveAt(back);
                    break;
                }
            }
        }
    }

    /// <summary>
    /// Token is a struct, so the list hands out a copy that must be written back.
    /// </summary>
    private static void SetOther(int index, int other)
    {
        var token = Tokens[index];
        token.Other = other;
        Tokens[index] = token;
    }

    private static void Emit(string text, in TextLook look, List<TextSpan> spans, List<string> links)
    {
        Looks.Clear();
        var current = look;
        var at = 0;
        foreach (var token in Tokens)
        {
            // Has to come before the check below: skipped tokens need an entry as well, or the
            // indices of Looks and Tokens would no longer agree.
            Looks.Add(current);
            if (token.Other < 0 || token.Start < at) // it lacks its other half, or belongs to the address of a picture
                continue;

            AddText(spans, at, token.Start - at, current);
            at = token.Start + token.Length;
            if (token.Tag == Tag.Picture)
                at = AddPicture(text, token, current, spans);
            else if (token.IsEnd)
                Undo(ref current, token.Tag, Looks[token.Other]); // each kind of tag only ends its own change, so tags may overlap
            else
                Do(ref current, token, links);
        }

        // The rest behind the last used tag, which includes any unmatched tags there.
        AddText(spans, at, text.Length - at, current);
    }

    /// <returns>Where the text behind the picture begins.</returns>
    private static int AddPicture(string text, in Token token, in TextLook look, List<TextSpan> spans)
    {
        var behind = token.Start + token.Length;
        if (token.IsWhole)
        {
            spans.Add(new TextSpan { Start = token.Start, Look = look, Picture = PictureFrom(token.Value ?? "") });
            return behind;
        }

        var end = Tokens[token.Other];
        spans.Add(new TextSpan { Start = token.Start, Look = look, Picture = PictureOf(text[behind..end.Start]) });
        return end.Start + end.Length;
    }

    private static void Do(ref TextLook look, in Token token, List<string> links)
    {
        var value = token.Value ?? "";
        switch (token.Tag)
        {
            case Tag.Color:
                look.Color = Color.Parse(value);
                break;
            // Invariant culture keeps the decimal point independent of the machine's language.
            // Zero, negative and unreadable sizes fail the condition and leave the look as it was.
            case Tag.Size when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0:
                look.Size = Math.Min(size, 500);
                break;
            case Tag.Bold:
                look.Bold = true;
                break;
            case Tag.Italic:
                look.Italic = true;
                break;
            case Tag.Underline:
                look.Underline = true;
                break;
            case Tag.Link:
                // The index is taken before the address is added, so it points at the new entry.
                look.Link = links.Count;
                links.Add(value);
                break;
        }
    }

    /// <summary>
    /// Restores one property from the look before the opening tag and leaves the others. In
    /// "[b][i]x[/b]y[/i]" the "y" is thus no longer bold but still italic.
    /// </summary>
    private static void Undo(ref TextLook look, Tag tag, in TextLook before)
    {
        switch (tag)
        {
            case Tag.Color:
                look.Color = before.Color;
                break;
            case Tag.Size:
                look.Size = before.Size;
                break;
            case Tag.Bold:
                look.Bold = before.Bold;
                break;
            case Tag.Italic:
                look.Italic = before.Italic;
                break;
            case Tag.Underline:
                look.Underline = before.Underline;
                break;
            case Tag.Link:
                look.Link = before.Link;
                break;
        }
    }

    private static void AddText(List<TextSpan> spans, int start, int length, in TextLook look)
    {
        // Neighbouring tags leave nothing between them, and no empty span is made for that.
        if (length > 0)
            spans.Add(new TextSpan { Start = start, Length = length, Look = look });
    }

    private static InlinePicture PictureOf(string address)
    {
        // Only pictures of packages: a text never makes the game load anything else.
        var picture = UIPackages.GetPicture(address.Trim());
        // An unknown picture still gives an entry, of size 0 by 0, so its address doesn't show up
        // as text.
        return new InlinePicture { Picture = picture, Width = picture?.Size.X ?? 0, Height = picture?.Size.Y ?? 0 };
    }

    private static InlinePicture PictureFrom(string attributes)
    {
        var result = PictureOf(Attribute(attributes, "src") ?? "");
        // Kept aside because the proportions below need the picture's own size after result has
        // been overwritten.
        var (ownWidth, ownHeight) = (result.Width, result.Height);
        var width = Length(Attribute(attributes, "width"), ownWidth);
        var height = Length(Attribute(attributes, "height"), ownHeight);
        // If just one side is given, the other follows in proportion: a picture of 40 by 20 with
        // width="50%" becomes 20 wide and 20 * 20 / 40 = 10 high. With both given, the proportions
        // may change. The checks for more than 0 avoid a division by zero for unknown pictures.
        if (width != null)
            result.Width = width.Value;
        else if (height != null && ownHeight > 0)
            result.Width = ownWidth * height.Value / ownHeight;
        if (height != null)
            result.Height = height.Value;
        else if (width != null && ownWidth > 0)
            result.Height = ownHeight * width.Value / ownWidth;
        // A share of 0 is 0, so "top" has an effect only as a plain number; positive values move
        // the picture down.
        result.Lower = Length(Attribute(attributes, "top"), 0) ?? 0;
        return result;
    }

    /// <summary>
    /// A number, or a share of the whole: "50%" of 40 is 20. Null means missing or unreadable, upon
    /// which PictureFrom falls back to the proportions or the own size. The limits hold for
    /// negative numbers too.
    /// </summary>
    private static float? Length(string? text, float whole)
    {
        if (text == null)
            return null;

        var isShare = text.EndsWith('%');
        if (!float.TryParse(isShare ? text[..^1] : text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) || !float.IsFinite(number))
            return null;

        return Math.Clamp(isShare ? whole * number / 100 : number, -4000, 4000);
    }

    private struct Token
    {
        public Tag Tag;
        /// <summary>
        /// Place in the source text, brackets included.
        /// </summary>
        public int Start, Length;

        /// <summary>Index of the matching opening or closing token; -1 if there is none.</summary>
        public int Other;
        public bool IsEnd, IsWhole, IsEscape;
        public string? Value;
    }
}
