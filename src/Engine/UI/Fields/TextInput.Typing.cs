/*
 * Turns input events into changes of text, caret and selection. Take sends letters to Insert, keys
 * to TakeKey and unfinished input to SetComposition, which keeps it apart from the text until the
 * letters arrive. Edits end in Replace, which swaps the selection for new text and collapses caret
 * and anchor behind it. Deleting and cutting are therefore replacements by nothing.
 */
using System.Globalization;
using System.Numerics;
using Engine.Window;

namespace Engine.UI;

/// <summary>What the player types: letters, keys, and the compositions of an input method.</summary>
public partial class TextInput
{
    internal void Take(in InputEvent happened)
    {
        switch (happened.Kind)
        {
            case InputKind.Text:
                // The composition goes first, or its letters would be shown beside the final ones.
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

    private void SetComposition(string text, int caretWithin)
    {
        if (composition == text && compositionCaret == caretWithin)
            return;

        // A composition takes the place of the selection, so the selected letters go before it is
        // shown.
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
                // With a selection and no shift key, the arrow only collapses it: caret 5 and
                // anchor 2 give 2 for left and 5 for right.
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
                // Aims at the middle of the neighbouring line, if it is equally high: from a caret
                // at 40 with height 20, up looks at 30 and down at 70.
                MoveCaret(IndexAt(new Vector2(place.X, place.Y + place.Height * (key == Key.Up ? -0.5f : 1.5f))), selects);
                break;
            case Key.Backspace or Key.Delete:
                // Selects the neighbouring letter, so that one Replace serves both cases. At the
                // ends of the text the selection stays empty and nothing is raised.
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
                // SelectAll must follow Focus, which sets the caret and so clears a selection.
                Next?.Focus();
                Next?.SelectAll();
                break;
            case Key.Escape:
                Blur();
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
        // Does not clamp, so callers must pass an index from 0 to the text's length.
        caret = index;
        if (!selects)
            anchor = caret;
    }

    private int Before(int index)
    {
        // A visible letter may consist of several code points, as emoji do.
        var at = 0;
        // Walks from the beginning, because the length of a letter is only known from its start.
        // In an "a", an emoji of two chars and a "b", index 3 gives 1. Index 0 stays 0.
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
        // Selected letters are about to be replaced and so count as room: a full field of 10 with
        // 3 selected takes 3 more.
        var room = MaxLength <= 0 ? int.MaxValue : MaxLength - Length(Text) + Length(Text.AsSpan(SelectionStart, SelectionLength));
        foreach (var rune in typed.EnumerateRunes())
        {
            var isBreak = rune.Value == '\n';
            // Refused letters use up no room, as the limit is checked afterwards. A line break
            // must pass the allowed letters too.
            if ((isBreak && SingleLine) || (rune.Value < ' ' && !isBreak) || rune.Value == 0x7F || !Allows(rune.Value))
                continue;

            if (room-- <= 0)
                break;

            taken.Append(rune.ToString());
        }

        // If no letter was accepted, the selection stays untouched.
        if (taken.Length > 0)
            Replace(taken.ToString(), tell: true);
    }

    private static int Length(ReadOnlySpan<char> text)
    {
        // Counts code points and not chars, so a letter stored as a surrogate pair counts once.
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
            // In "0-9_" the first three chars are a range and the loop goes on at "_". A "-" at
            // the beginning or end stands for itself.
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
        // The start of the selection is valid in the old and the new text, so neither index is out
        // of range while the text changes.
        caret = anchor = start;
        base.Text = text;
        caret = anchor = start + by.Length;
        // Raised last, so that handlers find the new text and caret.
        if (tell)
            changed?.Raise();
    }
}
