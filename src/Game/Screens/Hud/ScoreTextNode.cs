using EducationUI;

namespace Game.Screens;

/// <summary>
/// Points that the player has just earned in a trial. There is one text in one place, however fast he scores: it adds up what comes in its
/// first moments, and makes room for the next. It fades, or flies to the total. The animation runs on real time and returns the object to the
/// main screen at its end.
/// </summary>
public abstract class ScoreTextNode : UIComponent
{
    private const float GatherTime = 0.4f;
    private const float PopTime = 0.12f;
    private const float FadeTime = 0.2f;
    private const float ShownFor = 0.8f;
    private const float FlyTime = 17 / 30f;
    private const float LetterScale = 1.5f;

    /// <summary>Below the seconds that count down, above the fighters.</summary>
    private static readonly Vector2 Place = new(750, 990);

    private bool stays, gathers;

    public double score { get; private set; }

    /// <summary>Whether it flies to the total.</summary>
    public bool complexAni { get; private set; }

    protected EducationNode educationNode { get; private set; } = null!;

    /// <summary>The element that shows the total.</summary>
    protected abstract UIObject Total { get; }

    /// <summary>Adds the points to the text that has just appeared. An older one leaves instead.</summary>
    /// <returns>False if the points need a text of their own.</returns>
    protected static bool Joins(EducationNode main, double points)
    {
        var layer = main.battleNode.scoreUINode;
        for (var i = layer.ChildCount - 1; i >= 0; i--)
        {
            if (layer.GetChildAt(i) is not ScoreTextNode { stays: true } text)
                continue;

            if (text.gathers)
            {
                text.Gain(points);
                return true;
            }

            text.Alpha = 0; // the next one pops in its place
            text.Leave();
        }

        return false;
    }

    protected static string Caption(string points) => LocalizedUtils.Format("得分+{0}", points);

    protected void Begin(EducationNode educationNode, bool complexAni)
    {
        UIAction.stopAllActions(this);
        (this.educationNode, this.complexAni) = (educationNode, complexAni);
        (score, stays, gathers) = (0, true, true);
        (Position, Scale, Alpha) = (Place, new Vector2(LetterScale * 1.4f), 1);
        UIAction.createSequence(this).Append(UITweenConvert.scaleTo(this, new Vector2(LetterScale), PopTime).WithEase(Ease.OutBack));
        UIAction.runDelayAction(this, GatherTime, () => gathers = false);
        UIAction.runDelayAction(this, ShownFor, complexAni ? Leave : Fade);
    }

    protected virtual void Gain(double points)
    {
        score += points;
        ShowScore();
    }

    protected abstract void ShowScore();

    /// <summary>Returns the object at the end of the animation.</summary>
    protected abstract void runIdle();

    private void Fade() =>
        UIAction.createSequence(this).Append(UITweenConvert.fadeTo(this, 0, FadeTime)).OnCompleted = Leave;

    private void Leave()
    {
        UIAction.stopAllActions(this);
        stays = false;
        if (!complexAni)
        {
            runIdle();
            return;
        }

        // It sets off slowly and is gone before it comes to the texts on its way.
        UIAction.createSequence(this)
            .Append(UITweenConvert.moveTo(this, Total.ConvertTo(Vector2.Zero, Parent!), FlyTime).WithEase(Ease.InQuad))
            .Join(UITweenConvert.scaleTo(this, new Vector2(0.4f), FlyTime).WithEase(Ease.InQuad))
            .Join(UITweenConvert.fadeTo(this, 0, FadeTime / 2))
            .OnCompleted = runIdle;
    }
}
