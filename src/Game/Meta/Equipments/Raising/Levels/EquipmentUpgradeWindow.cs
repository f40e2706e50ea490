/*
 * Sells levels of one piece for iron. Taps and holds on the main button buy one level, the other
 * button buys a whole jump, and both end in Buy, which checks the iron, raises the piece, takes
 * the iron and redraws. reloadView also works out the size and price of the jump and finds the
 * mail with a voucher; the click handlers use these stored values, so it has to run after each
 * change of level, iron or half-price state.
 */
using System.Globalization;
using ButtonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>Buys levels for iron: one a tap, ever more while the button is held, or as many as the iron pays for.</summary>
public sealed class EquipmentUpgradeWindow(EquipmentInstance instance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentUpgradeMainNode, EquipmentUpgradeNode>(callBack)
{
    /// <summary>
    /// Kept so that a failed purchase can cancel both gestures.
    /// </summary>
    private readonly List<LongPressGesture> holds = [];
    private MailInstance? curJuanMailData;
    /// <summary>
    /// Unrounded iron for the whole jump, already halved if the half price applies. It is rounded
    /// down where it is shown and paid.
    /// </summary>
    private double costYiJian;
    /// <summary>
    /// Levels in the jump; 0 when the iron pays for fewer than two.
    /// </summary>
    private int levelYiJian;

    protected override string CloseNotification => GuideNotification.ClickUpgradeEquipWindowCloseBtnNotification;

    private double Iron => educationData.resourceShowCount(Resource.Iron);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.weaponIconNode.reloadEquipment(instance);
        viewNode.weaponIconNode.weaponNode!.hideLevelLabel.SelectedIndex = 1;
        viewNode.btn.Clicked.Add(onClickUpgradeBtn);
        viewNode.yjBtn.Clicked.Add(onClickYiJianUpgradeBtn);
        viewNode.claimJuanBtn.Clicked.Add(onClickClaimJuanBtn);
        // Both gestures work on the same button and overlap: the first fires after 0.5 seconds and
        // each half second from then on, the second joins in at 1.5 seconds with ten purchases a
        // second.
        RepeatWhileHeld(after: 0.5f, every: 0.5f);
        RepeatWhileHeld(after: 1.5f, every: 0.1f);
        // The voucher and the iron can change without a purchase here, and both affect the prices
        // and the reach of the jump.
        Scope.Listen(instance, it => it.halfCostChangeEvent += reloadView);
        Scope.BindResource(Resource.Iron, reloadView);
    }

    private void RepeatWhileHeld(float after, float every)
    {
        var hold = new LongPressGesture(viewNode.btn) { Trigger = after, Interval = every };
        hold.Fired.Add(onClickUpgradeBtn);
        holds.Add(hold);
        Scope.Defer(hold.Dispose);
    }

    private void reloadView()
    {
        viewNode.resourceNode.Text = ObjectConvert.toMPString(Iron);
        viewNode.levelLabel1.Text = instance.level.ToString(CultureInfo.InvariantCulture);
        viewNode.levelLabel2.Text = (instance.level + 1).ToString(CultureInfo.InvariantCulture);
        viewNode.levelLabel3.Text = LocalizedUtils.Format("Lv.{0}", instance.level);
        viewNode.isMaxLevel.SelectedIndex = instance.isMaxLevel ? 1 : 0;
        (viewNode.levelBar.Max, viewNode.levelBar.Value) = (instance.maxLevel, instance.level);
        ShowPrice(viewNode.btn, instance.cost, instance.originCost);
        viewNode.propertyList.Fill(
            instance.propertyList.Select(static given => given.Key), (EquipmentUpgradePropertyLabel row, string key) =>
        {
            row.titleLabel.Text = instance.getPropertyTitle(key);
            row.valueLabel1.Text = PieceTexts.Value(key, instance.getProperty(key));
            row.valueLabel2.Text =
                instance.isMaxLevel ? LocalizedUtils.StringForKey("最大") : PieceTexts.Value(key, instance.getNextProperty(key));
        });
        viewNode.propertyList.ResizeToFit();
        if (instance.displayHC)
            viewNode.halfCostLabel.reload(educationNode, PropType.X2SJ);
        else
            viewNode.halfCostLabel.Visible = false;
        reloadClaimJuanBtn();
        reloadYiJianBtn();
    }

    private void ShowPrice(UpgradeBtn button, double cost, double fullCost)
    {
        button.resourceLabel.Text = ObjectConvert.toMPString(cost);
        button.originResourceLabel.Text = ObjectConvert.toMPString(fullCost);
        button.isEnough.SelectedIndex = Iron >= cost ? 1 : 0;
        button.isCut.SelectedIndex = instance.displayHC ? 1 : 0;
    }

    private void reloadClaimJuanBtn()
    {
        // Only pieces with a star count listed in UseX2SJQS are offered a voucher from the mail.
        curJuanMailData = EducationData.UseX2SJQS.Contains(instance.quality) ? educationData.MailWithProp(PropType.X2SJ) : null;
        viewNode.hasJuan.SelectedPage = curJuanMailData == null ? "NO" : "YES";
        viewNode.claimJuanBtn.Text = LocalizedUtils.Format(
            "使用\n<img src='ui://CommonUI/HalfCostTicket' width=55 height=55  />x{0}", educationData.PropUnitsIn(curJuanMailData));
    }

    private void reloadYiJianBtn()
    {
        // With steps of 100, 110, 120 and 130 iron from level 10 and 350 iron in hand, the target
        // is 13, the jump 3 levels and the cost 330. If only level 11 is in reach, the jump is 0
        // and its button is off, as the main button does the same. At the top level the target is
        // 0, which also gives no jump and no cost.
        var target = instance.getFinalUpgradeLevelByCount(Iron);
        levelYiJian = target > instance.level + 1 ? target - instance.level : 0;
        viewNode.hasYiJian.SelectedPage = levelYiJian > 0 ? "YES" : "NO";
        costYiJian = instance.getUpgradeCostToTargetLevel(target);
        viewNode.yjBtn.Text = LocalizedUtils.Format("升至{0}级", target);
        // The halved cost is doubled to get back the full price: a full 331 is stored as 165.5,
        // shown and paid as 165, with 331 as the price before the cut.
        ShowPrice(viewNode.yjBtn, Math.Floor(costYiJian), instance.displayHC ? 2 * costYiJian : costYiJian);
    }

    private void onClickClaimJuanBtn()
    {
        if (curJuanMailData == null || educationNode.checkRewardChannelFobbiden(RewardChannel.Mail))
            return;

        educationData.claimMail(curJuanMailData);
        reloadView();
    }

    private void onClickUpgradeBtn()
    {
        if (!instance.isMaxLevel)
            GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeEquipWindowBtnNotification);
        // When a purchase fails, the holds end; otherwise a button still held down would bring up
        // the message about missing iron again and again.
        if (Buy(1, instance.cost))
            GuideDataHandler.PostNotification(GuideNotification.Guide20CheckNotification);
        else
            holds.ForEach(static hold => hold.Cancel());
    }

    private void onClickYiJianUpgradeBtn() => Buy(levelYiJian, Math.Floor(costYiJian));

    private bool Buy(int levels, double cost)
    {
        // upgradeEquipmentInstanceLevel cuts the levels down to those left, but the cost is taken
        // in full, so a piece at its top level has to be turned away here or it would cost iron
        // for nothing.
        if (levels == 0 || instance.isMaxLevel || instance.deleted)
            return false;

        if (!educationData.checkResourceEnough(Resource.Iron, cost))
        {
            educationNode.ResourceNotEnough(Resource.Iron);
            return false;
        }

        // The cost was fixed by the caller before this call. Reading instance.cost afterwards
        // would give the price of the following level.
        educationData.upgradeEquipmentInstanceLevel(instance, levels);
        educationData.costResource(Resource.Iron, cost);
        reloadView();
        GameSoundManager.playSFX("Whet");
        UIEffect.Play("eft_ui_4", viewNode.weaponIconNode, viewNode.weaponIconNode.Size / 2);
        return true;
    }
}
