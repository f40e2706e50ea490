namespace EducationUI;

/// <summary>A speech bubble, no larger than its words need: it hides a part of the fight.</summary>
public partial class HeroDialogNode1
{
    private const int ShortLine = 11;

    /// <summary>Distance of the tail from the edge of a bubble that lies to one side.</summary>
    private const float TailInset = 64;

    private const float ScreenMargin = 16;

    /// <summary>The width of the side buttons, which lie over the bubble.</summary>
    private const float SideButtons = 176;

    /// <summary>Room around the words, with the tail.</summary>
    private static readonly Vector2 Padding = new(100, 82);

    private Vector2 largest;

    protected override void OnCreated()
    {
        largest = Size;
        setLeft();
    }

    public void setDescLabel(string? title)
    {
        Size = largest;
        dialogLabel.Text = title ?? "";
        sizeStatus.SelectedIndex = StringConvert.GetUTF8Length(title ?? "") < ShortLine ? 1 : 0;
        if (sizeStatus.SelectedIndex == 0)
            Size = Vector2.Min(largest, new Vector2(dialogLabel.TextWidth, dialogLabel.TextHeight) + Padding);
        PointAt(Width / 2);
    }

    /// <summary>For a speaker to the left of the bubble.</summary>
    public void setLeft() => Turn("left");

    public void setRight() => Turn("right");

    /// <summary>Puts the bubble to one side of the speaker, as far as the screen allows, to leave the other side free.</summary>
    /// <param name="x">The speaker's position on the screen.</param>
    public void Lean(bool toTheLeft, float x, float screenWidth) => PointAt(Tail(toTheLeft ? Width : 0, x, screenWidth, ScreenMargin));

    /// <summary>Puts the bubble over the speaker, unless the side buttons move it to one side.</summary>
    /// <param name="x">The speaker's position on the screen.</param>
    public void StandOver(float x, float screenWidth) => PointAt(Tail(Width / 2, x, screenWidth, SideButtons));

    /// <returns>The nearest position to the speaker's where the tail can point without a word behind the side buttons.</returns>
    public static float Reach(float x, float screenWidth) =>
        Math.Clamp(x, SideButtons + TailInset, screenWidth - SideButtons - TailInset);

    /// <returns>The tail's position that is nearest to the wanted one and leaves the whole bubble between the margins.</returns>
    private float Tail(float wanted, float x, float screenWidth, float margin)
    {
        var (left, right) = (dialogBg.X, dialogBg.X + dialogBg.Width);
        var seen = Math.Min(Math.Max(wanted, x + right + margin - screenWidth), x + left - margin);
        return Math.Clamp(seen, left + TailInset, right - TailInset);
    }

    /// <summary>For a speaker who has fallen and is gone: a small soul takes the place of the bubble's tail.</summary>
    public void LeaveToSoul()
    {
        soul.X = tail.X + (tail.Width - soul.Width) / 2;
        (tail.Visible, soul.Visible) = (false, true);
    }

    private void Turn(string side)
    {
        status.SelectedPage = side;
        PointAt(Width / 2);
    }

    private void PointAt(float x)
    {
        tail.X = x - tail.Width / 2;
        SetPivot(x / Width, 1, asAnchor: true);
    }
}
