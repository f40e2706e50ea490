using Messages;
using RankUI;

namespace Game.Social;

/// <summary>
/// The card of a player on any board: his profile, his equipment for the score, and the sources of his strength.
/// </summary>
public sealed class RankPlayerWindow(RankGetUserModel userModel, string userText)
    : PopupWindow<RankPlayerMainNode, RankPlayerNode>
{
    public RankPlayerStats Stats { get; private set; } = null!;

    private bool IsOwn => userModel.UserId == educationData.accountData?.userId;

    /// <summary>The player's own clan is the current one: the board may be older than his joining.</summary>
    private string? ClanName => (IsOwn ? educationData.clanData.model?.Name : null) ?? userModel.Infos.GetValueOrDefault("cNm");

    protected override void OnInit()
    {
        base.OnInit();
        Stats = RankPlayerStats.loadFormParam(userText, educationData);
        viewNode.ShowPlayer(educationData, ListedPlayer.Of(userModel, educationData), Info("maxStage"), userModel.Data.Tier);
        viewNode.ShowStrength(educationData, Stats, userModel.Data.Equipments, userModel.Data.Time);
        viewNode.clanLabel.Text = ClanName == null ? LocalizedUtils.StringForKey("无") : "";
        viewNode.clanBtn.Text = Markup.Escape(ClanName ?? "");
        viewNode.clanBtn.Visible = ClanName != null;
        viewNode.clanBtn.Clicked.Add(clanBtnEvent);
    }

    private int Info(string key) => int.TryParse(userModel.Infos.GetValueOrDefault(key), out var number) ? number : 0;

    private void clanBtnEvent()
    {
        if (IsOwn && !educationData.clanData.hasClan)
            return;

        UniClipUtils.CopyCodeToString($"{(IsOwn ? educationData.clanData.clanId : Info("cId"))}");
        Toast.Show("已复制门派id，可通过“查找门派”查询门派详情");
    }
}
