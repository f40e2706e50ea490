namespace EducationUI;

partial class GameInfoStatusNode
{
    /// <summary>Shows the hero at another stage than in the battle.</summary>
    public void changeCurStage(int stage)
    {
        var (now, best) = (progressNode.curStageBar, progressNode.maxStageBar);
        curStage = stage;
        now.Value = stage * Full / aimStage;
        now.stageLabel.Text = LocalizedUtils.Format("第{0}关", stage);
        if (best.Value - now.Value < 8)
            best.stageLabel.Visible = false;
    }
}
