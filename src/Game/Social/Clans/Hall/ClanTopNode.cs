using Messages;

namespace ClanUI;

/// <summary>A clan's name, number, size and level. The player can quit his own clan here.</summary>
public partial class ClanTopNode
{
    private EducationData educationData = null!;
    private ClanModel? clanModel;

    /// <summary>Null unless it shows the player's own clan.</summary>
    private ClanData? clanData;

    protected override void OnCreated()
    {
        lineBtn.Clicked.Add(CopyNumber);
        quitBtn.Clicked.Add(AskToQuit);
    }

    public void reload(EducationData educationData, ClanData clanData)
    {
        Scope.Renew(educationData.mainNode);
        this.clanData = clanData;
        Scope.Listen(clanData, it => it.updateAction += _ => reload(educationData, clanData.model));
        reload(educationData, clanData.model);
    }

    public void reload(EducationData educationData, ClanModel? clanModel)
    {
        (this.educationData, this.clanModel) = (educationData, clanModel);
        reloadView();
    }

    private void reloadView()
    {
        if (clanModel == null)
            return;

        var (current, needed, level) = educationData.clanData.getExpObjByExp(clanModel.Exp);
        nameLabel.Text = Markup.Escape(clanModel.Name);
        lineBtn.Text = $"{clanModel.Id}";
        memLabel.Text = LocalizedUtils.Format("成员:{0}/{1}", clanModel.Mems.Count, Clan.MaxCount);
        levelLabel.Text = LocalizedUtils.Format("门派等级:{0}", level);
        expProgressNode.Show(current, needed,
            level == clanData?.config.maxLevel ? LocalizedUtils.StringForKey("已达上限") : $"{(long)current}/{(long)needed}");
    }

    private void CopyNumber()
    {
        UniClipUtils.CopyCodeToString(lineBtn.Text);
        Toast.Show("门派编号已复制");
    }

    private void AskToQuit()
    {
        if (clanData?.model is not { Player: { } player } clan)
            return;

        var question = player.Role != UserClanRole.Admin ? LocalizedUtils.StringForKey("是否退出当前门派")
            : clan.Mems.Count == 1 ? LocalizedUtils.StringForKey("是否退出当前门派\n(退出后门派将被解散)")
            : LocalizedUtils.StringForKey("是否退出当前门派\n(退出后掌门将被自动传授给任意一名弟子)");
        if (clanData.HasRewardsToCome)
            question += "\n" + LocalizedUtils.StringForKey("门派里还没领的奖励，退出后就没有了。");
        ClanScreens.Ask(
            LocalizedUtils.StringForKey("提示"), question, () =>
                HttpUtils.Instance?.clanQuitRequest.request(clan.Id, player.UserId));
    }
}

public partial class ClanTaskProgressNode
{
    public void Show(double value, double max, string words) => (Max, Value, titleLabel.Text) = (max, value, words);
}
