using Engine.UI.Layouts;
using Engine.Window;

namespace Engine.UI;

/// <summary>Something to tap. It may stay down, and it may stand for a page of a controller around it: a tab.</summary>
public class Button : Captioned
{
    private Controller? state;
    private Controller? linked;
    private int linkedPage = -1;
    private int pageWhenOff = -1;
    private bool selected;
    private bool isPressed;

    public ButtonMode Mode { get; set; }

    /// <summary>A click flips a check button and selects a radio button. Some screens decide that themselves.</summary>
    public bool TogglesOnClick { get; set; } = true;

    /// <summary>Its own click sound: empty for none, null for the usual one.</summary>
    public string? Sound { get; set; }

    public float SoundVolume { get; set; } = 1;

    /// <summary>Keys that press it for as long as they are held, provided that a finger could reach its middle.</summary>
    public IReadOnlyList<Key> Keys { get; set; } = [];

    /// <summary>Writing it selects the linked page, and never raises a click.</summary>
    public bool Selected
    {
        get => selected;
        set
        {
            if (selected == value || IsDisposed)
                return;

            selected = value;
            ShowState();
            Record(LayoutProperty.Selected);
            if (linked == null)
                return;

            if (value)
                linked.SelectedIndex = linkedPage;
            else if (pageWhenOff >= 0 && linked.SelectedIndex == linkedPage)
                linked.SelectedIndex = pageWhenOff;
        }
    }

    internal override bool IsDrawnGrey => Greyed && state?.HasPage("disabled") != true;

    /// <summary>Ties it to a page of a controller of the component around it.</summary>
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

        UIDefaults.Play(Sound ?? UIDefaults.ButtonSound, SoundVolume);
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Selected:
                Selected = value.IsTrue;
                return true;
            case LayoutProperty.Mode:
                Mode = (ButtonMode)(int)value.X;
                return true;
            case LayoutProperty.Toggles:
                TogglesOnClick = value.IsTrue;
                return true;
            case LayoutProperty.Sound:
                Sound = value.Text;
                return true;
            case LayoutProperty.SoundVolume:
                SoundVolume = value.X;
                return true;
            default:
                return base.TrySet(property, value);
        }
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

    /// <summary>The page for its state, or the nearest plainer one that the item has.</summary>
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
