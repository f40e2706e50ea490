using EducationUI;

namespace SettingUI;

/// <summary>The player's portrait in the settings. A tap opens the list of portraits.</summary>
public partial class PortraitNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        avatarNode.reload(educationNode);
        Scope.On(Clicked, () =>
        {
            if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Avatar))
                PopupManager.Instance.ShowWindow<AvatarSettingWindow>();
        });
    }
}
