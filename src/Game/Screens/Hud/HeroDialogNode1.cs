using Game.Core;

namespace EducationUI;

/// <summary>A speech bubble. Short lines get a small one.</summary>
public partial class HeroDialogNode1
{
    private const int ShortLine = 11;

    protected override void OnCreated() => setLeft();

    public void setDescLabel(string? title)
    {
        dialogLabel.Text = title ?? "";
        sizeStatus.SelectedIndex = StringConvert.GetUTF8Length(title ?? "") < ShortLine ? 1 : 0;
    }

    /// <summary>The speaker stands to the left of it.</summary>
    public void setLeft() => Turn("left");

    public void setRight() => Turn("right");

    private void Turn(string side)
    {
        SetPivot(0.5f, 1, asAnchor: true);
        status.SelectedPage = side;
    }
}
