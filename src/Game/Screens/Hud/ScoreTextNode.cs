using EducationUI;

namespace Game.Screens;

/// <summary>
/// Points that the player has earned in a trial. They rise and fade, or grow and then fly to the total. The animation runs on real time and
/// returns the object to the main screen at its end.
/// </summary>
public abstract class ScoreTextNode : UIComponent
{
    private const float OverHead = 200;
    private const float Rise = 180;
    private const float GrowTime = 0.9f;
    private const float FlyTime = 17 / 30f;

    private static readonly Func<float, float> Leap = new CurveEase(0, 0.15f, 0, 1).GetCurvePercent;

    private FlightArc arc;

    public double score { get; private set; }

    /// <summary>Whether it flies to the total.</summary>
    public bool complexAni { get; private set; }

    protected EducationNode educationNode { get; private set; } = null!;

    /// <summary>The element that shows the total.</summary>
    protected abstract UIObject Total { get; }

    protected static string Gain(string points) => LocalizedUtils.Format("得分+{0}", points);

    protected void Begin(EducationNode educationNode, double score, bool complexAni)
    {
        UIAction.stopAllActions(this);
        (this.educationNode, this.score, this.complexAni) = (educationNode, score, complexAni);
        Alpha = 0;
    }

    protected void RiseOver(HealthUnit unit)
    {
        var start = UnitTextObject.PlaceOver(unit, Parent!, HeadUIOrder.Health) - new Vector2(0, OverHead);
        if (complexAni)
        {
            Grow(start);
            return;
        }

        var side = IntConvert.toCCRandomIndex(2) == 1 ? -1 : 1;
        Float(start + new Vector2(side * (50 + FloatConvert.toCCRandom01(50)), FloatConvert.toCCRandomMINUS11(50)), Rise, 1);
    }

    protected void Float(Vector2 start, float rise, float seconds)
    {
        (Position, Scale) = (start, new Vector2(1.2f));
        UIAction.createSequence(this)
            .Append(UITweenConvert.fadeTo(this, 1, seconds / 2))
            .Append(UITweenConvert.fadeTo(this, 0, seconds / 2))
            .Insert(0, UITweenConvert.moveYTo(this, start.Y - rise, seconds).WithEase(Leap))
            .OnCompleted = runIdle;
    }

    /// <summary>Returns the object at the end of the animation.</summary>
    protected abstract void runIdle();

    private void Grow(Vector2 start)
    {
        (Position, Scale) = (start, Vector2.One);
        UIAction.createSequence(this)
            .Append(UITweenConvert.moveYTo(this, start.Y - Rise, GrowTime).WithEase(Leap))
            .Join(UITweenConvert.fadeTo(this, 1, GrowTime))
            .Join(UITweenConvert.scaleTo(this, new Vector2(1.5f), GrowTime))
            .OnCompleted = FlyToTotal;
    }

    private void FlyToTotal()
    {
        arc = FlightArc.Between(Position, Total.ConvertTo(Vector2.Zero, Parent!), 1.5f, 1);
        UIAction.createSequence(this)
            .Append(Tween.To(this, static _ => 0f, static (text, share) => text.Position = text.arc.At(share), 1f, FlyTime).WithEase(Ease.Linear))
            .Join(UITweenConvert.scaleTo(this, new Vector2(0.4f), FlyTime))
            .OnCompleted = runIdle;
    }
}
