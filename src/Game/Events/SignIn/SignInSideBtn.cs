namespace EducationUI;

/// <summary>Leads to the presents for every day. It hides in trials.</summary>
public partial class SignInSideBtn
{
    private EducationNode? educationNode;
    private RedPointObj? redPointObj;

    public static string redPointKey => "SignIn";

    private UnlockSystemData Unlock => educationNode!.mainData.unlockSystemDataRoot.signInData;

    public void reload(EducationNode educationNode)
    {
        onDestroyAction();
        this.educationNode = educationNode;
        Visible = Unlock.isUnlock;
        Clicked.Add(onClickAction);
        educationNode.onDestroyAction += onDestroyAction;
        educationNode.changeBattleModeEvent += reloadVisible;
        Unlock.unlockSystemAction += unlockSystemAction;
        redPointObj = educationNode.redPointManager.getRedPointObj(redPointKey);
        redPointObj.statusChangeEvent += onRedPointStatusChange;
        onRedPointStatusChange(redPointObj);
    }

    public void reloadVisible() => Visible = educationNode!.inNormalBattle && Unlock.isUnlock;

    public override void Dispose()
    {
        onDestroyAction();
        base.Dispose();
    }

    private void unlockSystemAction(UnlockSystemData unlocked) => reloadVisible();

    private void onRedPointStatusChange(RedPointObj badge) => redPointStatus.SelectedIndex = badge.isRedPoint ? 1 : 0;

    // TODO: events - SignInWindow
    private void onClickAction()
    {
        if (!GuideDataHandler.Instance.IsGuiding && !educationNode!.checkRewardChannelFobbiden(RewardChannel.SignIn))
            educationNode.onClickLockBtn();
    }

    private void onDestroyAction()
    {
        if (educationNode != null)
        {
            Unlock.unlockSystemAction -= unlockSystemAction;
            educationNode.changeBattleModeEvent -= reloadVisible;
            educationNode.onDestroyAction -= onDestroyAction;
        }

        if (redPointObj != null)
            redPointObj.statusChangeEvent -= onRedPointStatusChange;
        (educationNode, redPointObj) = (null, null);
    }
}
