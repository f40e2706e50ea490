/*
 * Shows arena points in a pooled text that sums them up, and reports them to the caller's
 * callback: each gain separately if the text just fades, the sum once if it flies to uiScoreNode.
 */
using System.Globalization;

namespace EducationUI;

/// <summary>Points in the arena. The callback tells the stage when to add them to the total: at once, or when they have flown there.</summary>
public partial class PvpUnitScoreTextNode : ScoreTextNode
{
    private UIObject? uiScoreNode;
    private Action<double>? addUIScoreAction;

    protected override UIObject Total => uiScoreNode!;

    public static void AddText(HealthUnit unit, double score, bool complexAni, UIObject uiScoreNode, Action<double>? addUIScoreAction)
    {
        if (!Joins(unit.mainNode, score))
            Borrow(unit.mainNode)?.startAni(unit.mainNode, unit, score, complexAni, uiScoreNode, addUIScoreAction);
    }

    public void startAni(
        EducationNode educationNode, HealthUnit unit, double score, bool complexAni, UIObject uiScoreNode, Action<double>? addUIScoreAction)
    {
        (this.uiScoreNode, this.addUIScoreAction) = (uiScoreNode, addUIScoreAction);
        // The callback must be set by now, as Gain may already call it; Begin comes first because
        // it clears the score.
        Begin(educationNode, complexAni);
        Gain(score);
    }

    protected override void Gain(double points)
    {
        base.Gain(points);
        if (!complexAni)
            addUIScoreAction?.Invoke(points);
    }

    protected override void ShowScore() => textLabel.Text = Caption(Math.Ceiling(score).ToString("0", CultureInfo.InvariantCulture));

    protected override void runIdle()
    {
        // For gains of 30 and 20 a flying text reports 50 here; a fading one has already reported
        // 30 and 20 in Gain.
        if (complexAni)
            addUIScoreAction?.Invoke(score);
        (uiScoreNode, addUIScoreAction) = (null, null);
        // The references are dropped before this, so that a pooled text holds on to no stage.
        educationNode.pushPvpUnitScoreTextNode(this);
    }

    private static PvpUnitScoreTextNode? Borrow(EducationNode main) =>
        main.popPvpUnitScoreTextNode() is { } text ? (PvpUnitScoreTextNode)main.battleNode.scoreUINode.AddChild(text) : null;
}
