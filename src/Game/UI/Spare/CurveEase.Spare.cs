namespace Game.UI;

partial struct CurveEase
{
    /// <summary>In the form of other tween code; the last two values are ignored.</summary>
    public float EaseFunction(float time, float duration, float overshootOrAmplitude, float period) => GetCurvePercent(time / duration);
}
