namespace EducationUI;

/// <summary>The player in the bar at the top: his portrait, his mail, and how far he has come. The main screen writes his name.</summary>
public partial class PlayerLevelNode
{
    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode.mainData.chapterData, it => it.maxStageChangeEvent += Advance);
        // The way to the VIP levels takes the place of the best stage.
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.vipUnlockData, isOpen => levelLabel.Visible = !isOpen);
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
