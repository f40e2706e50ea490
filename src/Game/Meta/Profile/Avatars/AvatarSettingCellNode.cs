/*
 * Shows one portrait in the list and keeps its locked and worn marks up to date through the two
 * avatar events of mainData. The event handlers also do the first fill, so reload calls them
 * directly.
 */
using EducationUI;

namespace SettingUI;

/// <summary>A portrait in the list, marked if it is locked or worn.</summary>
public partial class AvatarSettingCellNode
{
    private PlayerData player = null!;

    public PlayerAvatarData avatarData { get; private set; } = null!;

    public void reload(EducationNode educationNode, PlayerAvatarData avatarData)
    {
        Scope.Renew(educationNode);
        (player, this.avatarData) = (educationNode.mainData.playerData, avatarData);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.changeAvatarEvent += onChangeCurAvatar;
            it.unlockAvatarEvent += onLockStatusChange;
        });
        nameLabel.Text = LocalizedUtils.StringForKey(avatarData.config.name);
        onLockStatusChange(avatarData);
        onChangeCurAvatar();
    }

    private void onLockStatusChange(PlayerAvatarData changed)
    {
        // The event goes to every listening cell, whichever portrait was unlocked. The call in
        // reload passes the cell's own portrait and so gets through.
        if (changed != avatarData)
            return;

        isLocked.SelectedIndex = avatarData.unlocked ? 0 : 1;
        // A locked portrait is shown without its animated frame.
        node.reloadAvatar(avatarData, avatarData.unlocked);
    }

    private void onChangeCurAvatar() => isCurrent.SelectedIndex = avatarData == player.curAvatar ? 1 : 0;
}
