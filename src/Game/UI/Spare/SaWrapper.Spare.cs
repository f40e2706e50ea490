namespace Game.UI;

partial class SaWrapper
{
    /// <summary>
    /// The value is kept even while sa is null; otherwise it is also passed on to sa.
    /// </summary>
    public float saAlpha
    {
        get => _saAlpha;
        set
        {
            _saAlpha = value;
            sa?.setAlpha(value);
        }
    }
}
