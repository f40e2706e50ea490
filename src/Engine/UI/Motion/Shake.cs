using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>Shakes an object around its position, weaker and weaker until it stands still.</summary>
internal sealed class Shake : IMotion
{
    private readonly UIObject target;
    private readonly float strength, seconds;
    private float time;

    private Shake(UIObject target, float strength, float seconds)
    {
        this.target = target;
        this.strength = strength;
        this.seconds = seconds;
    }

    public static void Begin(UIObject target, float strength, float seconds) =>
        Motions.Add(new Shake(target, strength, Math.Max(0.01f, seconds)));

    public bool Advance(float realSeconds)
    {
        if (target.IsDisposed)
            return false;

        time += realSeconds;
        var left = Math.Max(0, 1 - time / seconds) * strength;

        // Two waves of unrelated frequencies look random, and are the same in every run.
        target.SetForNow(LayoutProperty.Move, new LayoutValue(MathF.Sin(time * 71) * left, MathF.Cos(time * 53) * left));
        return left > 0;
    }
}
