/*
 * Shows a score at a given position, or a debug text for a unit. The static methods take a node
 * from Borrow and start it; if Borrow gives null, or there is no EducationNode for the score,
 * nothing is shown.
 */
namespace EducationUI;

partial class HDTrialUnitScoreTextNode
{
    private const string Survival = "#F2C332";

    public static void AddTextByXY(double score, bool complexAni, Vector2 forceXY, UIComponent parent1)
    {
        if (EducationNode.Instance is { } main)
            Borrow(main, parent1)?.startAniByXY(main, score, complexAni, forceXY);
    }

    public static void AddDebugText(HealthUnit unit, string debugText) =>
        Borrow(unit.mainNode, unit.mainNode.battleNode.scoreUINode)?.startDebugAni(unit.mainNode, unit, debugText);

    /// <param name="forceXY">The position; with zero nothing is shown.</param>
    public void startAniByXY(EducationNode educationNode, double score, bool complexAni, Vector2 forceXY)
    {
        Begin(educationNode, complexAni);
        Gain(score);
        // Wraps the text that the label holds by now, so the score's text must be in place before
        // this line.
        textLabel.Text = StringConvert.colorString(textLabel.Text, Survival);
        (Position, Visible) = (forceXY + new Vector2(50, -50), forceXY != Vector2.Zero);
    }

    public void startDebugAni(EducationNode educationNode, HealthUnit unit, string text)
    {
        startAni(educationNode, unit, 0, false);
        textLabel.Text = text;
    }
}
