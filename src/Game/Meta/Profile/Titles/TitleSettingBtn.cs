using EducationUI;

namespace TitleCommonUI;

/// <summary>The title that the player wears, or an empty plate. A tap opens the list of titles.</summary>
public partial class TitleSettingBtn
{
    public void reload(EducationNode educationNode)
    {
        var hub = educationNode.mainData;
        Scope.Renew(educationNode);
        Scope.Listen(hub, it => it.changeTitleEvent += onTitleChange);
        Scope.On(Clicked, onClickAction);
        node.reload(educationNode);
        onTitleChange();

        void onTitleChange() => isEmpty.SelectedIndex = hub.playerData.curTitle == null ? 1 : 0;

        void onClickAction()
        {
            if (!educationNode.checkRewardChannelFobbiden(RewardChannel.Title))
                PopupManager.Instance.ShowWindow<TitleSettingWindow>();
        }
    }
}
