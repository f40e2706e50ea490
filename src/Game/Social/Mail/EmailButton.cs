namespace EducationUI;

/// <summary>The button of the mailbox, with a badge while one is unopened or not emptied.</summary>
public partial class EmailButton
{
    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.BindBadge(RedPointKey.Mail, hadNew);
        Clicked.Add(onClickAction);
    }

    private void onClickAction()
    {
        if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Mail)
            && educationNode.mainData.unlockSystemDataRoot.mailData.IsOpenOrTell())
            PopupManager.Instance.ShowWindow(new MailWindow());
    }
}
