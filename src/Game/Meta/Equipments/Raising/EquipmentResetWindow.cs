/*
 * Previews and carries out the reset of one piece: of its levels, stars and skills, or of its
 * smithing, depending on the selected tab. Opening the window, changing the tab and clicking a
 * stone all lead to Choose, which stores the stone and redraws the text, the stone boxes and the
 * refund from tab and stone together. Confirming checks the reward channel and the piece, then
 * runEquipmentReset has EducationData do the reset, closes the window and shows the result.
 */
using CommonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>Resets a piece's levels, stars and skills, or its smithing. Shows the refund before the player confirms.</summary>
public sealed class EquipmentResetWindow(EquipmentInstance equipmentInstance, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentResetMainNode, EquipmentResetNode>(callBack)
{
    private const int RulesFontSize = 44;
    /// <summary>
    /// The whole text is also the key for StringForKey, so an edit here has to be made in the
    /// translations too. Its percentages are typed by hand and must match EquipmentResetRates. The
    /// extra steel follows from the star rate of 1.5: the step from three stars gives Round(1 *
    /// 1.5) = 2 instead of 1, a later one 2 * 1.5 = 3 instead of 2.
    /// </summary>
    private const string Rules = "1.重置可以将指定装备，重置至初始星级等级和技能等级，并且返还50%已花费的升级、升星、升技能材料\n——升星只会返还3星升4星、4星升5星、5星升6星时花费的材料，返还为同等星级的百炼钢\n——只有初始为3-5星的装备会返还升技能材料，初始为3星的装备，会返还为相同的装备，初始为4星的装备，会返还为残破的九天玄铁，初始为5星的装备，会返还为九天玄铁\n——返还时，升技能、升星材料不足1个时会算为0个\n2.开通超值/豪华月卡，可获得低阶/高阶重置石，使用后重置获得的陨铁返还比例提升至70%/90%，升技能材料返还比例提升至80%/100%，并且重置获得的各个星级百炼钢数量+1";

    /// <summary>
    /// The stone with the higher rates comes first, and the boxes keep this order.
    /// </summary>
    private static readonly int[] Stones = [Resource.ResetStone2, Resource.ResetStone1];

    /// <summary>The chosen reset stone; 0 for none.</summary>
    private int resetStoneId;

    /// <summary>The refund that is shown, with the piece as it would be after the reset.</summary>
    public SimpleRewardListConfig rewardList { get; private set; } = [];

    private bool IsOnSmithPage => viewNode.tabPage.SelectedIndex == 1;

    /// <summary>
    /// Both shares are read from the constants, so the text follows when the rates change.
    /// </summary>
    private string SmithPageText => LocalizedUtils.Format(
        "将[color=#FFA200]装备锻造的品阶[/color]重置\n并返还[color=#FFA200]{0}[/color]装备材料及[color=#FFA200]{1}[/color]花费的{2}和{3}",
        LongConvert.rateString(EquipmentResetRates.SmithPieces),
        LongConvert.rateString(EquipmentResetRates.SmithResources),
        Resource.getResourceName(equipmentInstance.smithUpgradeCostType),
        Resource.getResourceName(equipmentInstance.config.isAcc ? Resource.Gold : Resource.Iron));

    /// <summary>Switches to the smithing page. Only works once the window is shown.</summary>
    public void ShowSmithPage() => viewNode.tabPage.SelectedIndex = 1;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.iconNode.reload(equipmentInstance);
        // Without smithing there is nothing to give back on the second tab.
        viewNode.forgeTab.Visible = equipmentInstance.isSmith;
        viewNode.btn.Clicked.Add(onClickConfirmBtn);
        viewNode.infoBtn.Clicked.Add(onClickInfoBtn);
        viewNode.patronNode.viewBtn.Clicked.Add(educationNode.ShowPatronOffers);
        // Drops the chosen stone, since stones play no part in the smithing reset.
        viewNode.tabPage.Changed.Add(() => Choose(0));
        Choose(0);
    }

    private static void onClickInfoBtn() => PopupManager.Instance.ShowWindow(
        new SimpleAlertWindow(LocalizedUtils.StringForKey("系统规则"), LocalizedUtils.StringForKey(Rules), SimpleAlertWindowType.NoBtn)
        {
            alignType = Align.Start,
            fontSize = RulesFontSize,
        });

    private void Choose(int stone)
    {
        resetStoneId = stone;
        // Below three initial stars, getUpgradeCostToCurrentSkill gives nothing back, so the first
        // text leaves out skill material.
        viewNode.descLabel.Text = IsOnSmithPage ? SmithPageText : LocalizedUtils.StringForKey(
            equipmentInstance.config.quality.id < EquipmentQuality.Q3
                ? "将装备重置至初始[color=#FFA200]星级、等级、技能等级[/color]\n并返还一定比例升级、升星材料"
                : "将装备重置至初始[color=#FFA200]星级、等级、技能等级[/color]\n并返还一定比例升级、升星、升技能材料");
        // The boxes are rebuilt on each choice, which is how the box chosen before loses its tick.
        viewNode.selectBoxList.Fill<EquipmentCheckBoxBtn, int>(
            Stones.Where(stone => !IsOnSmithPage && educationData.resourceShowCount(stone) > 0 && HasUseFor(stone)), selectBoxItemRenderer);
        viewNode.selectBoxList.ResizeToFit();
        // Owning a stone doesn't matter for this hint: it takes a stone that would work on the
        // piece and at least one patron card that isn't active.
        viewNode.hasPatronLabel.SelectedIndex =
            !IsOnSmithPage && Stones.Any(HasUseFor) && educationData.PatronCards.Exists(static card => !card.active) ? 1 : 0;

        rewardList = IsOnSmithPage
            ? educationData.getRewardEquipmentByResetSmith(equipmentInstance)
            : educationData.getRewardEquipmentByReset(equipmentInstance, resetStoneId);
        viewNode.rewardList.Fill(rewardList, (ItemNode cell, SimpleRewardConfig entry) =>
        {
            cell.reload(entry);
            // The mark shows which entries a stone has a part in. The piece itself is in the list
            // only for display and stays unmarked.
            cell.hadSource.SelectedIndex = resetStoneId != 0 && entry.rewardType != SimpleRewardType.EquipmentInstance ? 1 : 0;
        });
        viewNode.rewardList.ResizeToFit();
    }

    /// <summary>Whether there is a refund for the stone to raise, and the stone works on this piece.</summary>
    private bool HasUseFor(int stone) =>
        educationData.getRewardByResetEquipment(equipmentInstance, stone, out var taken).count > 0 && taken == stone;

    private void selectBoxItemRenderer(EquipmentCheckBoxBtn box, int stone)
    {
        box.Text = LocalizedUtils.Format(
            "使用{0}(拥有<img src='{1}' width=57 height=57 />{2})", Resource.getResourceName(stone), Resource.getResourceIcon(stone),
            StringConvert.colorString($"x{educationData.resourceShowCount(stone)}", "#FF9300"));
        box.Selected = stone == resetStoneId;
        // A second click on the chosen box goes back to 0, the reset without a stone.
        box.Scope.On(box.Clicked, () => Choose(stone == resetStoneId ? 0 : stone));
    }

    private void onClickConfirmBtn()
    {
        if (educationNode.checkRewardChannelFobbiden(RewardChannel.ResetEquipment))
            return;

        // The piece may have been deleted since the window opened. Smithing is reset at once,
        // while the other reset asks the player again.
        if (equipmentInstance.deleted)
            Toast.Show("所选材料无效，请关闭窗口后重新尝试");
        else if (IsOnSmithPage)
            runEquipmentReset();
        else
            PopupManager.Instance.ShowWindow(new SimpleAlertWindow(
                LocalizedUtils.StringForKey("重置装备"), LocalizedUtils.Format("确认要重置{0}的星级等级级技能等级吗？", equipmentInstance.name),
                SimpleAlertWindowType.ConfirmBtn, runEquipmentReset));
    }

    private void runEquipmentReset()
    {
        // The confirmation calls this later, when this window may already be closed.
        if (IsClosed)
            return;

        // resetEquipment has already claimed the refund and taken the stone when it returns, so
        // the list is only for showing and must not be claimed again.
        var reward = IsOnSmithPage
            ? educationData.resetSmith(equipmentInstance)
            : educationData.resetEquipment(equipmentInstance, resetStoneId);
        CloseBtnEvent();
        PopupManager.Instance.ShowWindow(new RewardWindow(reward)
        {
            title = LocalizedUtils.StringForKey("重置成功"),
            bgType = RewardWindowBgType.EquipmentCompound,
        });
    }
}
