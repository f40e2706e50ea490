/*
 * Lists the portraits as cells and shows the selected one in detail, with its price or source and
 * an action button. curNode holds the selection from which the details, the status and the button
 * work; it starts with the cell of the worn portrait. The button pays if necessary, then unlocks
 * and wears the portrait through educationData, whose events refresh the status.
 */
using SettingUI;

namespace Game.Meta;

/// <summary>All portraits. The player can wear his own, buy others, or see where he gets them.</summary>
public sealed class AvatarSettingWindow : DressWindow<AvatarSettingMainNode, AvatarSettingNode>
{
    private AvatarSettingCellNode? curNode;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.btn.Clicked.Add(onClickAction);
        viewNode.list.list.Fill<AvatarSettingCellNode, PlayerAvatarData>(Player.avatarList, itemRenderer);
        viewNode.list.list.AddChild(AvatarSettingMoreCellNode.CreateInstance()!);
        Scope.Listen(educationData, it =>
        {
            it.unlockAvatarEvent += _ => reloadCurStatus();
            it.changeAvatarEvent += reloadCurStatus;
        });
        Scope.BindResource(Resource.Gem, reloadResource);
    }

    private void itemRenderer(AvatarSettingCellNode cell, PlayerAvatarData avatar)
    {
        cell.reload(educationNode, avatar);
        // Must follow cell.reload, which renews the scope that this handler is registered in.
        cell.Scope.On(cell.Clicked, () => setCurNode(cell));
        if (avatar == Player.curAvatar)
            setCurNode(cell);
    }

    private void setCurNode(AvatarSettingCellNode cell)
    {
        // The old cell is cleared before the new one is marked, so choosing the same cell twice
        // leaves it selected.
        curNode?.isSelected.SelectedIndex = 0;
        curNode = cell;
        cell.isSelected.SelectedIndex = 1;
        var config = cell.avatarData.config;
        viewNode.shownNode.reloadAvatar(cell.avatarData);
        viewNode.nameLabel.Text = LocalizedUtils.StringForKey(config.name);
        viewNode.descLabel.Text = LocalizedUtils.StringForKey(config.desc);
        viewNode.btn.countLabel.Text = Short(config.gemCost);
        ShowChannel(DressChannel.Of(config), viewNode.channel, viewNode.channelBtn);
        reloadCurStatus();
        reloadResource();
    }

    private void reloadCurStatus()
    {
        if (curNode?.avatarData is { } avatar)
            viewNode.status.SelectedPage = StatusPage(avatar.unlocked, avatar == Player.curAvatar);
    }

    private void reloadResource()
    {
        // Without a selection the comparison with null is false, which gives 0.
        viewNode.btn.isEnough.SelectedIndex = curNode?.avatarData.config.gemCost <= Gems ? 1 : 0;
        viewNode.gemCountLabel.Text = Short(Gems);
    }

    private void onClickAction()
    {
        if (curNode?.avatarData is not { } avatar || avatar == Player.curAvatar)
            return;

        // Remembered before unlockAvatar changes it, since the toast below must tell a purchase
        // from a mere change.
        var isOwned = avatar.unlocked;
        if (!isOwned && !Pay(avatar.config.gemCost, avatar.config.channel))
            return;

        // For a portrait already owned this does nothing, so both cases can share the path.
        educationData.unlockAvatar(avatar);
        educationData.setPlayerAvatar(avatar);
        Toast.Show(isOwned ? "修改成功" : "购买成功");
    }
}
