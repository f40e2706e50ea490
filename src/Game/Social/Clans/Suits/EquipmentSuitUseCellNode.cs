/*
 * Shows the loadout of an ally, with a button to borrow it, or that of the player himself, without
 * one. Both reload methods fill the pieces through ShowPieces; for an ally, reloadViewByMemModel
 * then shows either the button or the reason against it, and runs again on the hero's equipment
 * event and after a wave. A tap goes through useBtnEvent, which checks the conditions, to Borrow,
 * which records the loan, equips the hero and saves. A second class shows the day's count as a
 * heading.
 */
using EducationUI;
using Messages;

namespace EquipmentUI;

/// <summary>The best loadout of a player. An ally's can be borrowed once a day for a few stages of the main line.</summary>
public partial class EquipmentSuitUseCellNode
{
    private const int LoanWaves = 5;

    private EducationNode educationNode = null!;
    private ClanMemModel model = null!;
    /// <summary>
    /// The pieces on show are also those that are lent: useBtnEvent builds the suit from this list.
    /// </summary>
    private List<EquipmentInstance> instances = [];
    private Action? suitUseCallback;

    private EducationData educationData => educationNode.mainData;

    private Hero Wearer => educationNode.battleObject.hero!;

    protected override void OnCreated() => useBtn.Clicked.Add(useBtnEvent);

    /// <param name="suitUseCallback">Called when it has been borrowed.</param>
    public void reloadByMemModel(EducationNode educationNode, ClanMemModel model, Action? suitUseCallback)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.model, this.suitUseCallback) = (educationNode, model, suitUseCallback);
        (type.SelectedPage, nameLabel.Text) = ("mem", model.ShownName);
        avatarNode.ShowAvatar(model.Info("aId"));
        // An ally without a stored suit gives null, hence an empty list and no button.
        ShowPieces(model.suitDataRoot?.finalSuitData?.instances.Values);
        Scope.Listen(Wearer, it => it.beginTryUseEquipmentAction += reloadViewByMemModel);
        // Put off with After(0) instead of run inside the event, so that the stages left are not
        // read in the middle of its handlers.
        Scope.Listen(educationNode.battleObject, it => it.waveOverEvent += () => Scope.After(0, reloadViewByMemModel));
        reloadViewByMemModel();
    }

    /// <param name="page">The page of <see cref="type"/> for the screen that shows it.</param>
    public void reloadBySelf(EducationNode educationNode, string page)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        (type.SelectedPage, nameLabel.Text) = (page, Markup.Escape(educationData.playerData.showName));
        avatarNode.reloadAvatar(educationData.playerData.curAvatar);
        // The model is not set for the player's own row, so the button that would read it must
        // stay hidden.
        getLabel.Visible = useBtn.Visible = false;
        ShowPieces(educationData.heroData.getBestSuitData()?.equipments.Values);
    }

    private void ShowPieces(IEnumerable<EquipmentInstance>? pieces)
    {
        instances = [.. (pieces ?? []).OrderBy(static piece => piece.config.type)];
        list.Fill(instances, static (EquipmentSuitUseItemNode cell, EquipmentInstance piece) => cell.node.reloadEquipment(piece));
    }

    private void reloadViewByMemModel()
    {
        var clan = educationData.clanData;
        // The first case that holds is shown: no borrows left today, a running loan from this
        // ally, a loan from him earlier today. With 3 waves left, the second case shows 3 stages.
        // null means that he can be asked, and the button then appears if there are pieces to
        // lend.
        var state = !clan.checkCanSuitUseTotalCount() ? LocalizedUtils.StringForKey("没有借用次数")
            : educationData.heroData.Loan is { } loan && loan.LenderId == model.UserId
                ? LocalizedUtils.Format("借用中\n剩余{0}关", IntConvert.colorString(loan.Waves, "#ff8800"))
            : clan.checkCanSuitUse(model.UserId) ? null : LocalizedUtils.StringForKey("今日已借用");
        (getLabel.Text, getLabel.Visible, useBtn.Visible) = (state ?? "", state != null, state == null && instances.Count > 0);
    }

    private void useBtnEvent()
    {
        // The button does not depend on the kind of battle or on a loan from another ally, so
        // these are checked here and told by a toast.
        if (!educationNode.battleObject.isNormalBattle)
            Toast.Show("非主线关卡不可用");
        else if (!educationData.clanData.checkCanSuitUseTotalCount())
            Toast.Show("当天已经没有可以借用的次数");
        else if (educationData.heroData.Loan != null)
            Toast.Show("当前正在借用其他武器中");
        else
            Borrow(HeroSuitData.Of(instances));
    }

    /// <summary>
    /// These steps run only when TryBorrow calls back. The use is recorded before saveClan and the
    /// callback, so that both the saved data and the refilled list contain it.
    /// </summary>
    private void Borrow(HeroSuitData lent) => educationNode.TryBorrow(lent, () =>
    {
        educationData.clanData.setSuitUse(model.UserId);
        Wearer.tryUseSuit(lent, model.UserId, LoanWaves, model.Name);
        educationData.saveClan();
        Toast.Show(LocalizedUtils.Format("已成功借用{0}的装备", StringConvert.colorString(model.ShownName, "#ffaa00")));
        suitUseCallback?.Invoke();
    });
}

/// <summary>The heading over the allies' loadouts, with the number of those borrowed today.</summary>
public partial class EquipmentSuitUseTitleCellNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.Listen(educationNode.battleObject.hero, it => it.beginTryUseEquipmentAction += reloadView);
        reloadView();

        // The limit of 5 is part of this text, while ClanDetailNode reads Clan.SuitUseLimitCount;
        // a new limit has to be written here too.
        void reloadView() => titleLabel.Text = LocalizedUtils.Format(
            "盟友装备(今日已借用{0}/5次)", IntConvert.colorString(educationNode.mainData.clanData.getSuitUseTotalCount(), "#FF8800"));
    }
}
