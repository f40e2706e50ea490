using FriendUI;
using Messages;

namespace Game.Social;

/// <summary>Describes a friend, with the button to end the friendship.</summary>
public sealed class FriendInfoWindow(FriendModel model) : BattleWindow<FriendInfoMainNode, FriendInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        var friend = model.getShowObj(educationData);
        friend.ShowOn(viewNode.avatarNode, viewNode.nameLabel);
        (viewNode.status.SelectedPage, viewNode.timeLabel.Text) = (friend.offlineText, friend.timeText);
        viewNode.textLabel1.Text = LocalizedUtils.Format("练功房等级:{0}级", friend.houseLevel);
        viewNode.textLabel2.Text =
            LocalizedUtils.Format("卡牌收集进度:{0}/{1}", friend.stickerCount, educationData.stickerDataRoot?.totalStickerCount ?? 0);
        viewNode.okBtn.Clicked.Add(CloseBtnEvent);
        viewNode.removeBtn.Text = LocalizedUtils.StringForKey("删除好友");

        var remove = HttpUtils.Instance?.friendRemoveRequest;
        viewNode.removeBtn.Clicked.Add(() => remove?.request(model.UserId));
        Scope.Listen(remove, it =>
        {
            it.requestFailEvent += FriendAddWindow.OnRefused;
            it.requestSuccEvent += _ =>
            {
                Toast.Show("删除好友成功");
                if (it.body.UserId == model.UserId)
                    CloseBtnEvent();
            };
        });
    }
}
