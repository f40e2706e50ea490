using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>A text field for the player, which also works with an input method for Chinese. Its text has no markup.</summary>
public sealed partial class TextInput : TextField
{
    private UIEvent? changed, submitted, focusGained, focusLost;
    private string prompt = "";
    private string composition = "";
    private int compositionCaret;
    private int caret;

    /// <summary>The other end of the selection; equals the caret if nothing is selected.</summary>
    private int anchor;
    private bool password;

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
}
