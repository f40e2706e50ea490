namespace EducationUI;

/// <summary>The player in the bar at the top: portrait, mail, and best stage. The main screen sets his name.</summary>
public partial class PlayerLevelNode
{
    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode.mainData.chapterData, it => it.maxStageChangeEvent += Advance);
        // The button of the VIP levels replaces the best stage.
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
