namespace EducationUI;

public partial class EmailButton
{
    private EducationNode? educationNode;
    private RedPointObj? redPointObj;

    public void reload(EducationNode educationNode)
    {
        onDestroyAction();
        this.educationNode = educationNode;
        educationNode.onDestroyAction += onDestroyAction;
        redPointObj = educationNode.redPointManager.getRedPointObj("Mail");
        redPointObj.statusChangeEvent += reloadRedPointObj;
        reloadRedPointObj(redPointObj);
        Clicked.Add(onClickAction);
    }

    public override void Dispose()
    {
        onDestroyAction();
        base.Dispose();
    }

    private void reloadRedPointObj(RedPointObj badge) => hadNew.SelectedIndex = badge.isRedPoint ? 1 : 0;

    // TODO: mail - its window
    private void onClickAction()
    {
        if (educationNode!.checkRewardChannelFobbiden(RewardChannel.Mail))
            return;

        var mail = educationNode.mainData.unlockSystemDataRoot.mailData;
        if (!mail.isUnlock)
            Game.App.Global.Instance.showNoticeInformationNodeByString(mail.getLockDesc(educationNode.mainData), default);
        else
            educationNode.onClickLockBtn();
    }

    private void onDestroyAction()
    {
        if (educationNode != null)
            educationNode.onDestroyAction -= onDestroyAction;
        if (redPointObj != null)
            redPointObj.statusChangeEvent -= reloadRedPointObj;
        (educationNode, redPointObj) = (null, null);
    }
}
