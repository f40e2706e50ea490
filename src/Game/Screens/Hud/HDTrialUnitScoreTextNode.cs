namespace EducationUI;

/// <summary>Points in an event's trial: those for hits appear over the foe, those for surviving beside the total.</summary>
public partial class HDTrialUnitScoreTextNode : ScoreTextNode
{
    private const int Cut = 999;
    private const string Survival = "#F2C332";

    protected override UIObject Total => educationNode.battleUINode.hdTrialNode;

    public static void AddText(HealthUnit unit, double score, bool complexAni) =>
        Borrow(unit.mainNode, unit.mainNode.battleNode.scoreUINode)?.startAni(unit.mainNode, unit, score, complexAni);

    public static void AddTextByXY(double score, bool complexAni, Vector2 forceXY, UIComponent parent1)
    {
        if (EducationNode.Instance is { } main)
            Borrow(main, parent1)?.startAniByXY(main, score, complexAni, forceXY);
    }

    public void startAni(EducationNode educationNode, HealthUnit unit, double score, bool complexAni)
    {
        Begin(educationNode, score, complexAni);
        textLabel.Text = Points(score);
        RiseOver(unit);
    }

    /// <param name="forceXY">The position; with zero nothing is shown.</param>
    public void startAniByXY(EducationNode educationNode, double score, bool complexAni, Vector2 forceXY)
    {
        Begin(educationNode, score, complexAni);
        textLabel.Text = StringConvert.colorString(Points(score), Survival);
        if (forceXY == Vector2.Zero)
            UIAction.runDelayAction(this, 0, runIdle);
        else
            Float(forceXY + new Vector2(50, -50), 100, 1.5f);
    }

    protected override void runIdle() => educationNode.pushHDTrialUnitScoreTextNode(this);

    private static string Points(double score) => Gain(ObjectConvert.toMPString(Math.Ceiling(score), Cut));

    private static HDTrialUnitScoreTextNode? Borrow(EducationNode main, UIComponent layer) =>
        main.popHDTrialUnitScoreTextNode() is { } text ? (HDTrialUnitScoreTextNode)layer.AddChild(text) : null;
}
