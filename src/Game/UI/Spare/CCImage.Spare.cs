namespace Game.UI;

partial class CCImage
{
    public Flip flip
    {
        get => _picture.Flip;
        set => _picture.Flip = value;
    }

    public FillMethod fillMethod
    {
        get => _picture.FillMethod;
        set => _picture.FillMethod = value;
    }

    /// <summary>One of <see cref="FillFrom"/>.</summary>
    public int fillOrigin
    {
        get => (int)_picture.FillFrom;
        set => _picture.FillFrom = (FillFrom)value;
    }

    public bool fillClockwise
    {
        get => _picture.FillsClockwise;
        set => _picture.FillsClockwise = value;
    }

    /// <summary>The fraction that is shown, 0 to 1.</summary>
    public float fillAmount
    {
        get => _picture.FillAmount;
        set => _picture.FillAmount = value;
    }

    public static CCImage image(string? frameName, string? bundleName = null) => image<CCImage>(frameName, bundleName);

    /// <param name="name">The recycler's bin for that kind.</param>
    public static T image<T>(string? frameName, string? bundleName, string name = "Image") where T : CCImage, new() =>
        SpawnPicture<T>(name, frameName, bundleName);

    /// <summary>Sets the opacity of the picture alone, until that of the node changes.</summary>
    public void ChangeAlpha(float value) => _picture.Alpha = value;
}
