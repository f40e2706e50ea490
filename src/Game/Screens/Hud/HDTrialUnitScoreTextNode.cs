/*
 * Adds trial points to the text on show if that still gathers, or else starts one from the main
 * screen's pool; runIdle puts it back there for the next use.
 */
namespace EducationUI;

/// <summary>Points in an event's trial.</summary>
public partial class HDTrialUnitScoreTextNode : ScoreTextNode
{
    private const int Cut = 999;

    protected override UIObject Total => educationNode.battleUINode.hdTrialNode;

    public static void AddText(HealthUnit unit, double score, bool complexAni)
    {
        // If the pool gives no text, Borrow returns null and the points get none.
        if (!Joins(unit.mainNode, score))
            Borrow(unit.mainNode, unit.mainNode.battleNode.scoreUINode)?.startAni(unit.mainNode, unit, score, complexAni);
    }

    public void startAni(EducationNode educationNode, HealthUnit unit, double score, bool complexAni)
    {
        // Begin sets the score to 0, so Gain must follow it.
        Begin(educationNode, complexAni);
        Gain(score);
    }

    protected override void ShowScore() => textLabel.Text = Caption(ObjectConvert.toMPString(Math.Ceiling(score), Cut));

    protected override void runIdle() => educationNode.pushHDTrialUnitScoreTextNode(this);

    private static HDTrialUnitScoreTextNode? Borrow(EducationNode main, UIComponent layer) =>
        main.popHDTrialUnitScoreTextNode() is { } text ? (HDTrialUnitScoreTextNode)layer.AddChild(text) : null;
}
