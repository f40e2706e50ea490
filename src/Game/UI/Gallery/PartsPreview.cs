using Engine.UI.Previews;

namespace GalleryUI;

/// <summary>The common parts of screens.</summary>
public sealed class PartsPreview : Preview
{
    private readonly Parts parts = Show<Parts>(Parts.URL);

    public PartsPreview()
    {
        Step("choose another tab", () => Tap(parts.armorTab));
        Expect("it is chosen instead", () => parts.armorTab.Selected && !parts.weaponTab.Selected);
        Step("fill the bar", () => parts.lifeBar.AnimateTo(parts.lifeBar.Max, 0.5f));
        Expect("it is full", () => parts.lifeBar.Text == "9600/9600");
        Expect("the badge pulses", () => parts.dot.ScaleX > 1.1f);
        Step("put the badge out", () => parts.dot.badge.SelectedPage = "none");
        Expect("it rests", () => parts.dot is { ScaleX: 1, pulse.Playing: false });
        Step("tap a button that is greyed", () => Tap(parts.greyedBtn));
    }
}
