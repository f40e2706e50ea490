using EducationUI;

namespace CommonUI;

/// <summary>A player's portrait, with its animated frame if it has one.</summary>
public partial class AvatarNode
{
    private const float FrameScale = 1.2f;
    private const float DesignWidth = 160;

    /// <summary>Shows the portrait that the player wears, and follows its changes.</summary>
    public void reload(EducationNode educationNode)
    {
        var hub = educationNode.mainData;
        Scope.Renew(educationNode);
        Scope.Listen(hub, it => it.changeAvatarEvent += onAvatarChange);
        onAvatarChange();

        void onAvatarChange() => reloadAvatar(hub.playerData.curAvatar);
    }

    /// <summary>Shows another player's portrait, by the id that the server has sent.</summary>
    public void ShowAvatar(int id) => reloadAvatar(PlayerDataHandler.Instance.dataRoot.AvatarOrDefault(id));

    public void reloadAvatar(PlayerAvatarData? avatarData, bool showAnim = true)
    {
        if (avatarData?.config is not { } config)
            return;

        if (config.icon != IC.NotFound)
            (page.SelectedPage, iconLoader.Url) = ("normal", config.iconUrl);
        if (config.saId == IC.NotFound || !showAnim)
            return;

        page.SelectedPage = "spine";
        SkeletonAnimation_Init.getSkeletonAnimationGGraph(config.saName, eftGraph, FrameScale * Width / DesignWidth)
            ?.setAnimation("ui1", true);
    }
}
