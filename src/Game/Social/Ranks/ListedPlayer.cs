using CommonUI;
using Messages;
using TitleCommonUI;

namespace Game.Social;

/// <summary>
/// Name, portrait and title of a player on a board. The player's own row shows his current data, not those of his last upload.
/// </summary>
public sealed record ListedPlayer(bool IsMe, string Name, int AvatarId, PlayerTitleData? Title)
{
    public static ListedPlayer Of(RankGetUserModel user, EducationData hub) => user.UserId == hub.accountData?.userId
        ? Own(hub)
        : new(false, user.UserName, user.UserAvatarId, hub.getTitleDataByRankModel(user));

    public static ListedPlayer Own(EducationData hub) =>
        new(true, hub.playerData.showName, hub.playerData.curAvatar?.id ?? 0, hub.playerData.curTitle);

    public void ShowIn(TextField name, AvatarNode avatar, TitleNode title, Controller hasTitle)
    {
        name.Text = Markup.Escape(Name);
        avatar.ShowAvatar(AvatarId);
        title.reloadTitle(Title);
        hasTitle.SelectedIndex = Title == null ? 0 : 1;
    }
}
