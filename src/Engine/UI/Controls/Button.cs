using Engine.UI.Layouts;
using Engine.Window;

namespace Engine.UI;

/// <summary>A button. As a toggle it stays down, and it can select a page of a controller of its parent: then it is a tab.</summary>
public class Button : Captioned
{
    private Controller? state;
    private Controller? linked;
    private int linkedPage = -1;
    private int pageWhenOff = -1;
    private bool selected;
    private bool isPressed;

    public ButtonMode Mode { get; set; }

    /// <summary>Whether a click flips a check button and selects a radio button. Some screens decide that themselves.</summary>
    public bool TogglesOnClick { get; set; } = true;

    /// <summary>The click sound: empty for none, null for the usual one.</summary>
    public string? Sound { get; set; }

    public float SoundVolume { get; set; } = 1;

    /// <summary>Keys that press the button while they are held, if a finger could reach its middle.</summary>
    public IReadOnlyList<Key> Keys { get; set; } = [];

    /// <summary>Setting it selects the linked page and raises no click.</summary>
    public bool Selected
    {
        get => selected;
        set
        {
            if (!Set(ref selected, value, LayoutProperty.Selected))
                return;

            ShowState();
            if (linked == null)
                return;

            if (value)
                linked.SelectedIndex = linkedPage;
            else if (pageWhenOff >= 0 && linked.SelectedIndex == linkedPage)
                linked.SelectedIndex = pageWhenOff;
        }
    }

    internal override bool IsPushedIn => isPressed && state == null;

    internal override bool IsDrawnGrey => Greyed && state?.HasPage("disabled") != true;

    /// <summary>Links it to a page of a controller of its parent.</summary>
    internal void Link(UIComponent owner, LayoutElement element)
    {
        if (element.Find(LayoutProperty.Selects) is not { } selects)
            return;

        linked = owner.ControllerAt((int)selects.Value.X);
        linkedPage = (int)selects.Value.Y;
        if (element.Find(LayoutProperty.Deselects) is { } deselects)
            pageWhenOff = (int)deselects.Value.Y;
        linked.Add(this);
    }

    internal void PageSelected(int page)
    {
        if (selected == (page == linkedPage) || IsDisposed)
            return;

        selected = !selected;
        ShowState();
    }

    internal override void SetPressed(bool pressed)
    {
        isPressed = pressed;
        ShowState();
    }

    internal override void TakeClick(EventContext click)
    {
        if (TogglesOnClick)
        {
            if (Mode == ButtonMode.Check)
                Selected = !Selected;
            else if (Mode == ButtonMode.Radio || linked != null)
                Selected = true;
        }

        click.HasSounded = true;
        UIDefaults.Play(Sound ?? UIDefaults.ButtonSound, SoundVolume);
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Selected: Selected = value.IsTrue; break;
            case LayoutProperty.Mode: Mode = (ButtonMode)(int)value.X; break;
            case LayoutProperty.Toggles: TogglesOnClick = value.IsTrue; break;
            case LayoutProperty.Sound: Sound = value.Text; break;
            case LayoutProperty.SoundVolume: SoundVolume = value.X; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) =>
        property == LayoutProperty.Selected ? new LayoutValue(selected ? 1 : 0) : base.Get(property);

    private protected override void OnPartsReady()
    {
        base.OnPartsReady();
        state = GetController("button");
        ShowState();
    }

    private protected override void GreyedChanged() => ShowState();

    /// <summary>Selects the page for the button's state, or the nearest simpler one that the item has.</summary>
    private void ShowState()
    {
        if (state == null)
            return;

        if (Greyed && state.HasPage("disabled"))
            state.SelectedPage = "disabled";
        else if (selected && isPressed && state.HasPage("selectedDown"))
            state.SelectedPage = "selectedDown";
        else if (selected && state.HasPage("selected"))
            state.SelectedPage = "selected";
        else
            state.SelectedPage = isPressed || selected ? "down" : "up";
    }
}
