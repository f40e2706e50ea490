using EducationUI;

namespace CommonUI;

/// <summary>Tells that the VIP level adds to a reward. Its button shows the details.</summary>
public partial class rewardVipLabel
{
    public void reload(EducationNode educationNode, Func<VipInfoWindow> explanation)
    {
        Scope.Renew(educationNode);
        vipLabel.reload(educationNode);
        Scope.On(vipInfoBtn.Clicked, () => PopupManager.Instance.ShowWindow(explanation()));
    }
}
