using System.Globalization;
using System.Numerics;
using Engine.UI.Layouts;
using Engine.UI.Texts;
using Engine.Window;

namespace Engine.UI;

/// <summary>A text field for the player, which also works with an input method for Chinese. Its text has no markup.</summary>
public sealed class TextInput : TextField
{
    private const float CaretWidth = 3;

    private UIEvent? changed, submitted, focusGained, focusLost;
    private string prompt = "";
    private string composition = "";
    private int compositionCaret;
    private int caret;

    /// <summary>The other end of the selection; equals the caret if nothing is selected.</summary>
    private int anchor;
    private bool password;
    private float scrolled;

    public TextInput()
    {
        IsPlain = true;
        SingleLine = true;
        AutoSize = AutoSize.None;
        SetInitialSize(400, 64);
        TouchBegan.Add(BeginTouch);
        TouchMoved.Add(MoveTouch);
    }

    /// <summary>The field that has the keyboard focus.</summary>
    public static TextInput? Focused { get; private set; }

    /// <summary>Setting it raises no <see cref="Changed"/>.</summary>
    public override string Text
    {
        get => base.Text;
        set
        {
            base.Text = value;
            caret = Math.Min(caret, base.Text.Length);
            anchor = Math.Min(anchor, base.Text.Length);
        }
    }

    /// <summary>Shown while the field is empty.</summary>
    public string Prompt
    {
        get => prompt;
        set
        {
            prompt = value ?? "";
            ChangeLetters();
        }
    }

    /// <summary>Largest number of letters; 0 for no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Letters and ranges that are accepted, such as "0-9a-zA-Z"; empty for all.</summary>
    public string Allowed { get; set; } = "";

    public bool Password
    {
        get => password;
        set
        {
            password = value;
            ChangeLetters();
        }
    }

    public int Caret
    {
        get => caret;
        set => caret = anchor = Math.Clamp(value, 0, Text.Length);
    }

    /// <summary>The field that gets the focus when the tab key is pressed.</summary>
    public TextInput? Next { get; set; }

    public UIEvent Changed => changed ??= new UIEvent(this, nameof(Changed));

    /// <summary>Raised when the return key is pressed.</summary>
    public UIEvent Submitted => submitted ??= new UIEvent(this, nameof(Submitted));

    public UIEvent FocusGained => focusGained ??= new UIEvent(this, nameof(FocusGained));

    public UIEvent FocusLost => focusLost ??= new UIEvent(this, nameof(FocusLost));

    private protected override string ShownText
    {
        get
        {
            var text = password ? new string('•', Text.Length) : Text;
            if (composition.Length > 0)
                return text.Insert(Math.Min(caret, text.Length), password ? new string('•', composition.Length) : composition);

            return text.Length > 0 ? text : prompt;
        }
    }

    private protected override Color ShownColor => Text.Length + composition.Length > 0 ? Color : Color.WithAlpha(Color.A / 2);

    private int SelectionStart => Math.Min(caret, anchor);

    private int SelectionLength => Math.Abs(caret - anchor);

    /// <summary>Takes the keyboard focus, whether the field can be touched or not.</summary>
    public void Focus()
    {
        if (Focused == this || IsDisposed)
            return;

        Blur();
        Focused = this;
        Caret = Text.Length;
        TellTextArea();
        focusGained?.Raise();
    }

    public void Select(int start, int length)
    {
        anchor = Math.Clamp(start, 0, Text.Length);
        caret = Math.Clamp(start + length, 0, Text.Length);
    }

    public void SelectAll() => Select(0, Text.Length);

    /// <summary>Removes the keyboard focus from its field.</summary>
    public static void Blur()
    {
        var field = Focused;
        if (field == null)
            return;

        Focused = null;
        Engine.Window.Input.TextArea = null;
        field.SetComposition("", 0);
        field.focusLost?.Raise();
    }

    internal static void TouchedOutside(UIObject hit)
    {
        if (Focused != null && hit != Focused)
            Blur();
    }

    internal override void UseAuthoredSize(bool widthIsGiven, bool heightIsGiven)
    {
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Prompt: Prompt = value.Text ?? ""; break;
            case LayoutProperty.MaxLength: MaxLength = (int)value.X; break;
            case LayoutProperty.Allowed: Allowed = value.Text ?? ""; break;
            case LayoutProperty.Password: Password = value.IsTrue; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override UIObject? HitTest(Vector2 point) => IsInside(point) ? this : null;

    internal override void SetOnRoot(bool now)
    {
        base.SetOnRoot(now);
        if (!now && Focused == this)
            Blur();
    }

    internal void Take(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.Text:
                SetComposition("", 0);
                Insert(happened.Text);
                break;
            case InputKind.Composition:
                SetComposition(happened.Text, happened.Caret);
                break;
            case InputKind.KeyDown when composition.Length == 0: // else the key belongs to the input method
                TakeKey(happened.Key, happened.Modifiers);
                break;
        }
    }

    internal override void Draw(UICanvas canvas)
    {
        Measure();
        var isFocused = Focused == this;
        var place = isFocused ? PlaceOf(caret + CompositionCaretShift) : default;
        if (SingleLine)
            KeepInView(place.X);
        var outer = canvas.BeginClip(new Rect(-2, 0, Width + 4, Height));
        canvas.Move(new Vector2(-scrolled, 0));
        if (isFocused)
            DrawMarks(canvas);
        base.Draw(canvas);
        if (isFocused && Time.SinceStart % 1 < 0.5)
            canvas.FillRect(new Rect(place.X, place.Y, CaretWidth, place.Height), Color);
        canvas.Move(new Vector2(scrolled, 0));
        canvas.EndClip(outer);
        if (isFocused)
            TellTextArea();
    }

    private protected override void DisposeContent()
    {
        if (Focused == this)
            Blur();
        changed?.Clear();
        submitted?.Clear();
        focusGained?.Clear();
        focusLost?.Clear();
        base.DisposeContent();
    }

    private int CompositionCaretShift => composition.Length == 0 ? 0 : Math.Clamp(compositionCaret, 0, composition.Length);

    private void SetComposition(string text, int caretWithin)
    {
        if (composition == text && compositionCaret == caretWithin)
            return;

        if (text.Length > 0 && SelectionLength > 0)
            Replace("");
        composition = text;
        compositionCaret = caretWithin;
        ChangeLetters();
    }

    private void TakeKey(Key key, KeyModifiers modifiers)
    {
        var selects = (modifiers & KeyModifiers.Shift) != 0;
        var withControl = (modifiers & KeyModifiers.Control) != 0;
        switch (key)
        {
            case Key.Left:
                MoveCaret(!selects && SelectionLength > 0 ? SelectionStart : Before(caret), selects);
                break;
            case Key.Right:
                MoveCaret(!selects && SelectionLength > 0 ? SelectionStart + SelectionLength : After(caret), selects);
                break;
            case Key.Home or Key.End:
                MoveCaret(key == Key.Home ? 0 : Text.Length, selects);
                break;
            case Key.Up or Key.Down when !SingleLine:
                var place = PlaceOf(caret);
                MoveCaret(IndexAt(new Vector2(place.X, place.Y + place.Height * (key == Key.Up ? -0.5f : 1.5f))), selects);
                break;
            case Key.Backspace or Key.Delete:
                if (SelectionLength == 0)
                    anchor = key == Key.Backspace ? Before(caret) : After(caret);
                if (SelectionLength > 0)
                    Replace("", tell: true);
                break;
            case Key.Enter when SingleLine || withControl:
                submitted?.Raise();
                break;
            case Key.Enter:
                Insert("\n");
                break;
            case Key.Tab:
                Next?.Focus();
                Next?.SelectAll();
                break;
            case Key.A when withControl:
                SelectAll();
                break;
            case Key.C or Key.X when withControl && SelectionLength > 0 && !password:
                Device.Clipboard = Text.Substring(SelectionStart, SelectionLength);
                if (key == Key.X)
                    Replace("", tell: true);
                break;
            case Key.V when withControl:
                Insert(Device.Clipboard);
                break;
        }
    }

    private void MoveCaret(int index, bool selects)
    {
        caret = index;
        if (!selects)
            anchor = caret;
    }

    private int Before(int index)
    {
        // A visible letter may consist of several code points, as emoji do.
        var at = 0;
        while (at < index)
        {
            var next = at + StringInfo.GetNextTextElementLength(Text, at);
            if (next >= index)
                break;

            at = next;
        }

        return at;
    }

    private int After(int index) => index >= Text.Length ? index : index + StringInfo.GetNextTextElementLength(Text, index);

    /// <summary>Inserts typed or pasted text, without letters that the field does not accept.</summary>
    private void Insert(string typed)
    {
        var taken = new System.Text.StringBuilder();
        var room = MaxLength <= 0 ? int.MaxValue : MaxLength - Length(Text) + Length(Text.AsSpan(SelectionStart, SelectionLength));
        foreach (var rune in typed.EnumerateRunes())
        {
            var isBreak = rune.Value == '\n';
            if ((isBreak && SingleLine) || (rune.Value < ' ' && !isBreak) || rune.Value == 0x7F || !Allows(rune.Value))
                continue;

            if (room-- <= 0)
                break;

            taken.Append(rune.ToString());
        }

        if (taken.Length > 0)
            Replace(taken.ToString(), tell: true);
    }

    private static int Length(ReadOnlySpan<char> text)
    {
        var count = 0;
        foreach (var _ in text.EnumerateRunes())
            count++;
        return count;
    }

    private bool Allows(int letter)
    {
        if (Allowed.Length == 0)
            return true;

        for (var i = 0; i < Allowed.Length; i++)
        {
            if (i + 2 < Allowed.Length && Allowed[i + 1] == '-')
            {
                if (letter >= Allowed[i] && letter <= Allowed[i + 2])
                    return true;

                i += 2;
            }
            else if (letter == Allowed[i])
            {
                return true;
            }
        }

        return false;
    }

    private void Replace(string by, bool tell = false)
    {
        var start = SelectionStart;
        var text = string.Concat(Text.AsSpan(0, start), by, Text.AsSpan(start + SelectionLength));
        caret = anchor = start;
        base.Text = text;
        caret = anchor = start + by.Length;
        if (tell)
            changed?.Raise();
    }

    private void BeginTouch(EventContext touch)
    {
        Focus();
        touch.CaptureTouch();
        Caret = IndexAt(FromRoot(touch.Position) + new Vector2(scrolled, 0));
        if (touch.ClickCount > 1)
            SelectAll();
    }

    private void MoveTouch(EventContext touch) => caret = IndexAt(FromRoot(touch.Position) + new Vector2(scrolled, 0));

    private void KeepInView(float x)
    {
        if (Lines.Width <= Width)
            scrolled = 0;
        else if (x < scrolled)
            scrolled = x;
        else if (x + CaretWidth > scrolled + Width)
            scrolled = x + CaretWidth - Width;
    }

    /// <summary>Draws the background of the selection and the line under a composition.</summary>
    private void DrawMarks(UICanvas canvas)
    {
        var isComposing = composition.Length > 0;
        var (start, end) = isComposing ? (caret, caret + composition.Length) : (SelectionStart, SelectionStart + SelectionLength);
        if (start == end)
            return;

        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        foreach (var line in Lines.Lines)
        {
            var first = Math.Max(start, SourceOf(line.Start));
            var last = Math.Min(end, SourceOf(line.Start + line.Count));
            if (first >= last)
                continue;

            var from = PlaceOf(first).X;
            var to = last < SourceOf(line.Start + line.Count) || line.Count == 0
                ? PlaceOf(last).X
                : TextPainter.Shift(Align, Width - line.Width) + line.Width;
            var area = new Rect(from, line.Top + down, to - from, line.Height);
            canvas.FillRect(
                isComposing ? area with { Y = area.FarY - 4, Height = 3 } : area, Color.WithAlpha(isComposing ? Color.A : 0.25f));
        }
    }

    private int SourceOf(int glyph) => glyph < Lines.Glyphs.Length ? Lines.Glyphs[glyph].Source : Text.Length + composition.Length;

    /// <summary>The rectangle of the caret before the letter of that index.</summary>
    private Rect PlaceOf(int index)
    {
        Measure();
        var isEmpty = Text.Length + composition.Length == 0;
        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        var lines = Lines.Lines;
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            var left = TextPainter.Shift(Align, Width - line.Width);
            if (isEmpty)
                return new Rect(left, line.Top + down, 0, line.Height);

            for (var at = line.Start; at < line.Start + line.Count; at++)
            {
                if (Lines.Glyphs[at].Source >= index)
                    return new Rect(left + Lines.Glyphs[at].X, line.Top + down, 0, line.Height);
            }

            if (i == lines.Length - 1)
            {
                var end = line.Count > 0
                    ? Lines.Glyphs[line.Start + line.Count - 1].X + Lines.WidthOf(Lines.Glyphs[line.Start + line.Count - 1])
                    : 0;
                return new Rect(left + end, line.Top + down, 0, line.Height);
            }
        }

        return new Rect(0, 0, 0, FontSize);
    }

    private int IndexAt(Vector2 point)
    {
        Measure();
        if (Text.Length == 0)
            return 0;

        var down = TextPainter.Shift(VerticalAlign, Height - Lines.Height);
        var lines = Lines.Lines;
        for (var i = 0; i < lines.Length; i++)
        {
            var line = lines[i];
            if (point.Y >= line.Top + line.Height + down && i < lines.Length - 1)
                continue;

            var x = point.X - TextPainter.Shift(Align, Width - line.Width);
            for (var at = line.Start; at < line.Start + line.Count; at++)
            {
                var glyph = Lines.Glyphs[at];
                if (glyph.Letter == '\n' || x < glyph.X + Lines.WidthOf(glyph) / 2)
                    return Math.Min(glyph.Source, Text.Length);
            }

            return i < lines.Length - 1 ? Math.Min(SourceOf(line.Start + line.Count), Text.Length) : Text.Length;
        }

        return Text.Length;
    }

    private void TellTextArea()
    {
        var place = PlaceOf(caret);
        var corner = ToRoot(new Vector2(place.X - scrolled, place.Y));
        Engine.Window.Input.TextArea = new Rect(corner.X, corner.Y, CaretWidth, place.Height);
    }
}
