/*
 * Builds tweens that bring one value of a screen element, its horizontal scale, vertical scale or
 * rotation, to an end value, and passes them with setUpdate through On. The static lambdas get the
 * element as an argument and so capture nothing.
 */
namespace Game.UI;

partial class UITweenConvert
{
    public static Tween scaleXTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        On(Tween.To(obj, static obj => obj.ScaleX, static (obj, value) => obj.ScaleX = value, endValue, duration), setUpdate);

    public static Tween scaleYTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        On(Tween.To(obj, static obj => obj.ScaleY, static (obj, value) => obj.ScaleY = value, endValue, duration), setUpdate);

    public static Tween rotateTo(UIObject obj, float endValue, float duration, bool setUpdate = true) =>
        On(Tween.To(obj, static obj => obj.Rotation, static (obj, value) => obj.Rotation = value, endValue, duration), setUpdate);
}
