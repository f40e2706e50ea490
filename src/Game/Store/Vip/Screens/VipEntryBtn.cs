/*
 * Binds the button's visibility, click, badge and level label to its Scope in reload. Shine then
 * adds up frame times and plays the light animation in turns of aniDelay seconds.
 */
namespace EducationUI;

/// <summary>The button of the VIP levels in the top bar, also in trials. It shines now and then.</summary>
public partial class VipEntryBtn
{
    private const float aniDelay = 6;

    private float curAniDelay;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.vipUnlockData, isOpen => Visible = isOpen);
        Scope.On(Clicked, () =>
        {
            if (!GuideDataHandler.Instance.IsGuiding)
                PopupManager.Instance.ShowWindow(new VipWindow());
        });
        Scope.BindBadge(VipBadges.Key, redPointStatus);
        vipLabel.reload(educationNode);
        // Starts at 3 of the 6 seconds, so the first shine is due after about 3 seconds.
        curAniDelay = aniDelay / 2;
        Scope.EveryFrame(Shine);
    }

    private void Shine(float seconds)
    {
        curAniDelay += seconds;
        if (curAniDelay < aniDelay)
            return;

        // Restarts while hidden too, so showing the button sets off no overdue shine.
        curAniDelay = 0;
        if (Visible)
            lightAniNode.lightAni.Play();
    }
}
