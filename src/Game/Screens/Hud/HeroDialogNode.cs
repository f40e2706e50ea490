namespace EducationUI;

/// <summary>A speech bubble whose tail is near one of its ends.</summary>
public partial class HeroDialogNode
{
    /// <summary>Puts the tail at the left end, above the speaker.</summary>
    public void setLeft() => Turn("left", 0.2f);

    public void setRight() => Turn("right", 0.8f);

    private void Turn(string side, float tail)
    {
        SetPivot(tail, 1, asAnchor: true);
        status.SelectedPage = side;
    }
}
