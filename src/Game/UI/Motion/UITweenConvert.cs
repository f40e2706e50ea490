/*
 * Builds tweens that read a property of an element, write it back and end at an absolute value.
 * Each public method creates one and passes it to On, which picks the clock; position and size go
 * through Snapped first. The tween is returned so that the caller can adjust it.
 */
namespace Game.UI;

/// <summary>
/// Animates properties of screen elements. By default a tween runs on real time, begins with the next frame and
/// ends softly; set another <see cref="Tween.Ease"/> or append it to a sequence.
/// </summary>
public static partial class UITweenConvert
{
    /// <summary>
    /// The static lambdas get the element as an argument, so they capture nothing and no closure is
    /// allocated per call.
    /// </summary>
    public static Tween moveTo(UIObject obj, Vector2 endValue, float duration, bool setUpdate = true) =>
        Snapped(obj, Tween.To(obj, static obj => obj.Position, static (obj, value) => obj.Position = value, endValue, duration), setUpdate);

    public static Tween moveXTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        Snapped(obj, Tween.To(obj, static obj => obj.X, static (obj, value) => obj.X = value, endValue, duration), setUpdate);

    public static Tween moveYTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        Snapped(obj, Tween.To(obj, static obj => obj.Y, static (obj, value) => obj.Y = value, endValue, duration), setUpdate);

    /// <summary>
    /// Skips Snapped, as a scale is a factor: whole values would leave no steps between 1 and 2.
    /// </summary>
    public static Tween scaleTo(UIObject obj, Vector2 endValue, float duration, bool setUpdate = true) =>
        On(Tween.To(obj, static obj => obj.Scale, static (obj, value) => obj.Scale = value, endValue, duration), setUpdate);

    public static Tween resizeTo(UIObject obj, Vector2 endValue, float duration, bool setUpdate = true) =>
        Snapped(obj, Tween.To(obj, static obj => obj.Size, static (obj, value) => obj.Size = value, endValue, duration), setUpdate);

    public static Tween fadeTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        On(Tween.To(obj, static obj => obj.Alpha, static (obj, value) => obj.Alpha = value, endValue, duration), setUpdate);

    private static Tween Snapped(UIObject obj, Tween tween, bool setUpdate)
    {
        // Read once here, so changing the element's PixelSnapping later doesn't affect this tween.
        tween.WholePixels = obj.PixelSnapping;
        return On(tween, setUpdate);
    }

    private static Tween On(Tween tween, bool setUpdate)
    {
        tween.Clock = setUpdate ? Clock.Real : Clock.Game;
        return tween;
    }
}
