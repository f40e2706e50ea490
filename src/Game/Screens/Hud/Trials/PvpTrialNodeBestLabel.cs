namespace EducationUI;

/// <summary>The player's best score, beside its flag on the bar.</summary>
public partial class PvpTrialNodeBestLabel
{
    /// <summary>The picture at the beginning of the bar ends here.</summary>
    private const float PictureEnd = 128;

    private const float Gap = 8;

    /// <summary>Stands before the flag, or behind it if the picture leaves no room. Its words end at its right edge.</summary>
    public void StandBeside(UIObject flag)
    {
        var (place, words) = (flag.ConvertTo(Vector2.Zero, Parent!).X, Width - titleLabel2.X);
        X = place - words < PictureEnd ? place + flag.Width + Gap + words : place;
    }
}
