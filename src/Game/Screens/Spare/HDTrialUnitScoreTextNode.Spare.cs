namespace EducationUI;

partial class HDTrialUnitScoreTextNode
{
    public static void AddDebugText(HealthUnit unit, string debugText) =>
        Borrow(unit.mainNode, unit.mainNode.battleNode.scoreUINode)?.startDebugAni(unit.mainNode, unit, debugText);

    public void startDebugAni(EducationNode educationNode, HealthUnit unit, string text)
    {
        startAni(educationNode, unit, 0, false);
        textLabel.Text = text;
    }
}
