/*
 * Shows one member and opens his card on a tap, except on the player's own row. For a clan that is
 * not the player's, clanData is null and the card is opened without the viewer's record.
 */
using Messages;

namespace ClanUI;

/// <summary>A member with his role, stage, contributions and last activity.</summary>
public partial class ClanMemCellNode
{
    /// <summary>
    /// Less than this since the last activity counts as online: 299 seconds is online, 300 is
    /// offline.
    /// </summary>
    private const int OnlineSeconds = 300;

    /// <param name="clanData">Null in a clan that is not the player's.</param>
    public void reload(EducationData educationData, ClanMemModel model, ClanModel clanModel, ClanData? clanData)
    {
        Scope.Renew(educationData.mainNode);
        var who = model.Listed(educationData);
        nameLabel.Text = who.IsMe ? Markup.Escape(who.Name) : model.ShownName;
        avatarNode.ShowAvatar(who.AvatarId);
        inClan.SelectedPage = clanData == null ? "no" : "yes";
        me.SelectedPage = model.UserId == clanModel.Player?.UserId ? "YES" : "NO";
        (title.Text, type.SelectedIndex) = (model.roleName, UserClanRole.Manages(model.Role) ? 0 : 1);
        stageLabel.Text = LocalizedUtils.Format("{0:0}层", model.Stage(educationData));
        expLabel.Text = LocalizedUtils.Format("总贡献:{0:0}", ObjectConvert.toMPLString(model.Info("exp")));
        weekexpLabel.Text = LocalizedUtils.Format("周贡献:{0:0}", ObjectConvert.toMPLString(model.Info("weekExp")));
        // A tier outside the configured list gives null here instead of an exception, as does
        // missing PvP data.
        var tier = educationData.pttDataRoot.currData?.config.pvpTiers.ElementAtOrDefault(model.Info("tier"));
        pvpTitleLabel.Text = LocalizedUtils.StringForKey(tier?.name ?? "");

        // lastLoginTime is used only if lpt is missing or not above 0.
        var seen = model.Info("lpt") > 0 ? model.Info("lpt") : model.Info("lastLoginTime");
        // The player himself is taken as just seen, so his own row is online whatever his record
        // says.
        var away = who.IsMe ? 0 : NTPManager.Instance.time - seen;
        (status.SelectedPage, timeLabel.Text) = away < OnlineSeconds
            ? ("online", LocalizedUtils.StringForKey("在线"))
            : ("offline", LocalizedUtils.Format("{0}前登录", DateTimeFormatter.Default1Unit.GetFormatString(away)));

        if (!who.IsMe)
            Scope.On(
                Clicked, () =>
                    PopupManager.Instance.ShowWindow(new ClanMemPlayerInfoWindow(clanModel, model, clanData?.model?.Player)));
    }
}
