namespace EducationUI;

/// <summary>The player in the bar at the top: his portrait, his mail, and how far he has come. The main screen writes his name.</summary>
// TODO: VIP levels - once they are open, vipLabel takes the place of the best stage; profile - the portrait that he has chosen
public partial class PlayerLevelNode
{
    private EducationNode? educationNode;

    public void reload(EducationNode educationNode)
    {
        onDestroy();
        this.educationNode = educationNode;
        educationNode.onDestroyAction += onDestroy;
        educationNode.mainData.chapterData!.maxStageChangeEvent += Advance;
        mailBtn.reload(educationNode);
        ShowLevel();
    }

    private void Advance()
    {
        ShowLevel();
        levelUpAni.Play();
    }

    private void ShowLevel() => levelLabel.Text = LocalizedUtils.Format("第{0}关", educationNode!.maxStage + 1);

    private void onDestroy()
    {
        educationNode?.onDestroyAction -= onDestroy;
        educationNode?.mainData.chapterData!.maxStageChangeEvent -= Advance;
        educationNode = null;
    }
}
