/*
 * Shows a debug text on a node from Borrow, or nothing if that gives null. startAni runs first
 * with a score of 0, and the text is written after it so that it stays.
 */
namespace EducationUI;

partial class PvpUnitScoreTextNode
{
    public static void AddDebugText(HealthUnit unit, string debugText, UIObject uiScoreNode, Action<double>? addUIScoreAction) =>
        Borrow(unit.mainNode)?.startDebugAni(unit.mainNode, unit, debugText, uiScoreNode, addUIScoreAction);

    public void startDebugAni(
        EducationNode educationNode, HealthUnit unit, string text, UIObject uiScoreNode, Action<double>? addUIScoreAction)
    {
        startAni(educationNode, unit, 0, false, uiScoreNode, addUIScoreAction);
        textLabel.Text = text;
    }
}
