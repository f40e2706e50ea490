/*
 * Fills a row for one applicant and sends the player's answer through the shared join-reply
 * request. The row shows no result itself.
 */
using Messages;

namespace ClanUI;

/// <summary>An application, with the buttons to accept and refuse it.</summary>
public partial class ClanApplyJoinCellNode
{
    public void reload(ClanModel clanModel, ClanMemModel model, EducationData educationData)
    {
        Scope.Renew(educationData.mainNode);
        (nameLabel.Text, timeLabel.Text) = (model.ShownName, LocalizedUtils.StringForKey("申请加入门派"));
        avatarNode.ShowAvatar(model.Info("aId"));
        Scope.OnSingleClick(okBtn.Clicked, () => Reply(true));
        Scope.OnSingleClick(cancelBtn.Clicked, () => Reply(false));
        Scope.On(avatarNode.Clicked, () => PopupManager.Instance.ShowWindow(new ClanMemPlayerInfoWindow(clanModel, model, null)));

        void Reply(bool accepts)
        {
            // The request object is shared by all rows, so a tap is dropped while an earlier reply
            // is still being sent.
            if (HttpUtils.Instance?.clanReplyJoinRequest is { status: not HttpStatus.Send } call)
                call.request(clanModel.Id, model.UserId, accepts);
        }
    }
}
