/*
 * Draws a single art and turns a press of its button into learning, upgrading or the question
 * before a reset. Control enters through reload, which ties the cell to an art and subscribes
 * reloadView to that art's events; reload with an art must come first, since the other methods
 * read mindData and mainNode. A click charges the player and passes the art to mainData without
 * redrawing anything itself: the cell is redrawn when the events fire.
 */
using EducationUI;

namespace TalentUI;

/// <summary>An inner art. Its button learns it, upgrades it or, at the top level, resets its task.</summary>
public partial class MindCellNode
{
    private EducationNode mainNode = null!;

    public MindData mindData { get; private set; } = null!;

    public MindUpgradeBtn upgradeBtn => node.upgradeBtn;

    public Controller isLocked => node.isLocked;

    public Controller maxLevel => node.maxLevel;

    public bool needPlayNewAnime => mindData.playNewAni;

    /// <summary>
    /// Worked out on each read and not stored, so it follows the art's level and the stage.
    /// </summary>
    public double cost => mainData.getMindCost(mindData);

    private EducationData mainData => mainNode.mainData;

    private bool CanPay => mainData.totalShowInternalForce >= cost;

    /// <param name="mindData">With null the cell only stops listening to its last art.</param>
    public void reload(EducationNode educationNode, MindData? mindData)
    {
        // Drops the subscriptions for the art shown before; a reused cell would otherwise redraw
        // on the events of two arts.
        Scope.Renew(educationNode);
        mainNode = educationNode;
        ani.Stop();
        // After a null, mindData still holds the previous art.
        if (mindData == null)
            return;

        this.mindData = mindData;
        upgradeBtn.resourceIcon.Url = ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, Resource.InternalForce)?.Url ?? "";
        Scope.BindResource(Resource.InternalForce, ReloadPrice);
        Scope.Listen(mainData, it => it.updateStageMindCostAction += reloadView);
        Scope.Listen(mindData, it =>
        {
            Action<MindData> redraw = _ => reloadView();
            it.unlockAction += redraw;
            it.gainAction += redraw;
            it.upgradeAction += redraw;
            it.statAction += redraw;
            it.completeOnceAction += redraw;
            it.completeAction += redraw;
            it.checkNextAction += redraw;
            it.resetAction += redraw;
        });
        Scope.BindBadge(RedPointKey.Mind + mindData.id, node.redPointStatus);
        node.titleLabel.Text = mindData.name;
        node.iconNode.reload(mindData);
        // Pool ids start at 1 and pages at 0. With 5 pages, pool 3 selects index 2, and a pool 7
        // would stay at index 4.
        node.mood.SelectedIndex = Math.Min(mindData.pool.id, node.mood.PageCount) - 1;
        reloadView();
    }

    public void reloadView()
    {
        var status = mindData.status;
        // Only a learned art below its top level can rise; the four other statuses show the plain
        // descriptions.
        var canRise = status == MindStatus.Gain;
        node.levelLabel.Text = mindData.levelProgress;
        node.levelLabel.Visible = mindData.IsLearned;
        node.descLabel1.Text = canRise ? mindData.propertyLevelDescObj.getResult() : mindData.actualPropertyDesc;
        node.descLabel2.Text = canRise ? mindData.levelActualDesc : mindData.actualDesc;
        maxLevel.SelectedIndex = status == MindStatus.MaxLevel ? 1 : 0;
        isLocked.SelectedIndex = status == MindStatus.Lock ? 1 : 0;
        upgradeBtn.Touchable = status != MindStatus.Lock;
        // Grey but still touchable, so that a click can explain why the reset is refused.
        upgradeBtn.Greyed = status == MindStatus.Reset && !mindData.HasPaid;
        upgradeBtn.status.SelectedPage = status switch
        {
            MindStatus.Lock => "locked",
            MindStatus.Unlock => "unlocked",
            MindStatus.Reset => "reset",
            _ => "learned",
        };
        // Names the pool before this one: for pool 3 the text asks for stage 2.
        upgradeBtn.lockedLabel.Text = LocalizedUtils.Format("升满{0}阶心法后解锁", mindData.pool.id - 1);
        upgradeBtn.textLabel.Text = canRise ? LocalizedUtils.StringForKey("升级") : LocalizedUtils.StringForKey("学习");
        ReloadPrice();
    }

    /// <summary>
    /// The order of the checks matters: a reset that has paid nothing yet is refused before the
    /// price is looked at, so the player isn't sent to get inner force for it. The art counts as
    /// viewed even if the click leads to nothing more.
    /// </summary>
    public void clickBtnEvent()
    {
        View();
        GuideDataHandler.PostNotification(GuideNotification.ClickMindInsightBtnNotification);
        if (mindData.status is MindStatus.Lock or MindStatus.MaxLevel)
            return;

        if (mindData is { status: MindStatus.Reset, HasPaid: false })
            Toast.Show("它还没发过奖励，重置也不会多领");
        else if (!CanPay)
            mainNode.ResourceNotEnough(Resource.InternalForce, popupBuy: false, popupPack: true);
        else if (mindData.status == MindStatus.Reset)
            PopupManager.Instance.ShowWindow(new MindResetWindow(mindData, () => upgradeBtn.Touchable = true));
        else
            Buy();
    }

    public void playNewAnime()
    {
        mainData.setMindNewAnimePlayed(mindData);
        ani.Play();
        UIEffect.Play("eft_ui_4", node, node.Size / 2);
    }

    protected override void OnCreated()
    {
        upgradeBtn.Clicked.Add(clickBtnEvent);
        TouchBegan.Add(View);
        // The animation itself opens the lock at its "unlock" label; MindNode.OpenNewLocks has
        // closed it beforehand.
        ani.SetHook("unlock", () => isLocked.SelectedIndex = 0);
    }

    private void View() => mainData.viewMind(mindData);

    /// <summary>
    /// Expects that clickBtnEvent has checked the price and left only the statuses Unlock, which
    /// leads to gainMind, and Gain, which leads to upgradeMind.
    /// </summary>
    private void Buy()
    {
        UIEffect.Play(UIEffect.Arrival, node, node.iconNode.Position + node.iconNode.Size / 2);
        // Charged before the art rises, because cost would then be read for the new level.
        mainData.costInternalForce(cost);
        if (mindData.IsLearned)
            mainData.upgradeMind(mindData);
        else
            mainData.gainMind(mindData);
    }

    /// <summary>
    /// Runs on its own when the balance changes, and at the end of reloadView because the price may
    /// have changed.
    /// </summary>
    private void ReloadPrice()
    {
        upgradeBtn.isEnough.SelectedIndex = CanPay ? 1 : 0;
        upgradeBtn.countLabel.Text = ObjectConvert.toMPString(cost, 999);
    }
}
