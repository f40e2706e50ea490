namespace EducationUI;

/// <summary>A speech bubble. Short lines get a small one.</summary>
public partial class HeroDialogNode1
{
    private const int ShortLine = 11;

    /// <summary>The tail of a bubble that leans is so far from its edge.</summary>
    private const float TailInset = 64;

    protected override void OnCreated() => setLeft();

    public void setDescLabel(string? title)
    {
        dialogLabel.Text = title ?? "";
        sizeStatus.SelectedIndex = StringConvert.GetUTF8Length(title ?? "") < ShortLine ? 1 : 0;
    }

    /// <summary>The speaker stands to the left of it.</summary>
    public void setLeft() => Turn("left");

    public void setRight() => Turn("right");

    /// <summary>Lies to one side of the speaker, to leave free what is on the other, as far as the screen reaches.</summary>
    /// <param name="x">Where the speaker is on it.</param>
    public void Lean(bool toTheLeft, float x, float screenWidth) => PointAt(Tail(toTheLeft ? Width : 0, x, screenWidth));

    /// <summary>Lies over the speaker, unless the edge of the screen pushes it to one side.</summary>
    /// <param name="x">Where the speaker is on it.</param>
    public void StandOver(float x, float screenWidth) => PointAt(Tail(Width / 2, x, screenWidth));

    /// <returns>The place for the tail that is nearest to the wanted one and leaves the whole bubble on the screen.</returns>
    private float Tail(float wanted, float x, float screenWidth)
    {
        var (left, right) = (dialogBg.X, dialogBg.X + dialogBg.Width);
        var seen = Math.Min(Math.Max(wanted, x + right - screenWidth), x + left);
        return Math.Clamp(seen, left + TailInset, right - TailInset);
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
