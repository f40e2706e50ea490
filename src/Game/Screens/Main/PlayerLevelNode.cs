namespace EducationUI;

/// <summary>The player in the bar at the top: his portrait, his mail, and how far he has come. The main screen writes his name.</summary>
// TODO: VIP levels - once they are open, vipLabel takes the place of the best stage
public partial class PlayerLevelNode
{
    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode.mainData.chapterData, it => it.maxStageChangeEvent += Advance);
        avatarNode.reload(educationNode);
        mailBtn.reload(educationNode);
        ShowLevel();
    }

    private void Advance()
    {
        ShowLevel();
        levelUpAni.Play();
    }

    private void ShowLevel() => levelLabel.Text = LocalizedUtils.Format("第{0}关", educationNode.maxStage + 1);
}
