namespace Game.UI;

/// <summary>An easing curve with two control points, sampled once at nine points and linear between them.</summary>
public readonly partial struct CurveEase
{
    private const int BEZIER_SIZE = 19;
    private const float Step = 0.1f;

    /// <summary>x and y of each point.</summary>
    private readonly float[] curves = new float[BEZIER_SIZE - 1];

    public CurveEase(float cx1, float cy1, float cx2, float cy2) => SetCurve(cx1, cy1, cx2, cy2);

    public void SetCurve(float cx1, float cy1, float cx2, float cy2)
    {
        for (var i = 0; i < curves.Length; i += 2)
        {
            var t = (i / 2 + 1) * Step;
            curves[i] = At(t, cx1, cx2);
            curves[i + 1] = At(t, cy1, cy2);
        }

        static float At(float t, float control1, float control2) =>
            3 * (1 - t) * (1 - t) * t * control1 + 3 * (1 - t) * t * t * control2 + t * t * t;
    }

    /// <param name="percent">Fraction of the time, limited to 0 to 1.</param>
    /// <returns>Fraction of the way.</returns>
    public float GetCurvePercent(float percent)
    {
        percent = Math.Clamp(percent, 0, 1);
        var (beforeX, beforeY) = (0f, 0f);
        for (var i = 0; i < curves.Length; i += 2)
        {
            var (x, y) = (curves[i], curves[i + 1]);
            if (x >= percent)
                return beforeY + (y - beforeY) * (percent - beforeX) / (x - beforeX);

            (beforeX, beforeY) = (x, y);
        }

        return beforeY + (1 - beforeY) * (percent - beforeX) / (1 - beforeX);
    }
}
