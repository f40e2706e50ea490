/*
 * Sets the EducationNode that the titles work with, and plays the start animation for the present
 * title: Remember gets stageText and the flags before startAni plays.
 */
namespace EducationUI;

partial class StageInfoMainNode
{
    public void reload(EducationNode educationNode) => this.educationNode = educationNode;

    /// <summary>Shows the title with its current text.</summary>
    public void playStartAction(Action? callback, bool isBossStage, bool isTimeLimitStage, float fontSize = -1)
    {
        Remember(stageText, isBossStage, isTimeLimitStage, fontSize);
        startAni.Play(callback);
    }
}
