/*
 * Fills the sticker part of the page from stickerDataRoot. StartStickers connects the button and
 * the listeners and then draws once; without a data root it does nothing. After that, startAction
 * rebuilds the sets together with the totals, while a claimed set renews only the totals.
 */
namespace EquipmentUI;

/// <summary>The album on the equipment page: its sets, their bonuses, and the time until the next album.</summary>
public partial class HeroEquipMainNode
{
    private void StartStickers()
    {
        if (educationData.stickerDataRoot is not { } root)
            return;

        stickerInfoBtn.Clicked.Add(onClickStickerInfoBtn);
        Scope.Listen(root, it => it.startAction += reloadStickerSetList);
        Scope.Listen(educationData, it => it.claimStickerSetEvent += _ => reloadStickerProperty());
        // Clamped to 0, so the countdown doesn't turn negative if the refresh time has passed and
        // the next cycle hasn't begun.
        Scope.EverySecond(() => timeLabel.Text = LocalizedUtils.Format(
            "{0}后结束", DateTimeFormatter.Default2Unit.GetFormatString(Math.Max(0, root.cycle.nextRefreshTime - NTPManager.Instance.time))));
        reloadStickerSetList();
    }

    private void reloadStickerSetList()
    {
        stickerList.Fill(
            educationData.stickerDataRoot!.curStickerSetList, (StickerSetIconNode icon, StickerSetData set) =>
                icon.reload(educationNode, set));
        reloadStickerProperty();
    }

    private void reloadStickerProperty()
    {
        // Sets that are complete but not yet claimed don't count. The rates are added, not
        // multiplied: claimed sets with rates 5 and 10 show the text for 15, and no set shows that
        // for 0.
        var claimed = educationData.stickerDataRoot?.curStickerSetList.FindAll(static set => set.isClaimed) ?? [];
        attackLabel.Text = "+" + LongConvert.rateString(claimed.Sum(static set => set.config.attackRate));
        healthLabel.Text = "+" + LongConvert.rateString(claimed.Sum(static set => set.config.healthRate));
    }

    private void onClickStickerInfoBtn()
    {
        // Read at each click, so the date is that of the current cycle.
        var day = DataTimeConvert.timestampDefaultForamt(educationData.stickerDataRoot!.cycle.nextRefreshTime, "yyyy-MM-dd");
        var rules = LocalizedUtils.Format(
            "1.开启1-5星信笺，可获得1-5星卡牌\n2.每集齐1套卡牌即可获得对应奖励\n3.多余的卡牌可赠送给好友，每天最多5次\n4.本轮主题将在{0}刷新，届时卡牌将清空", day);
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(LocalizedUtils.StringForKey("系统介绍"), rules, SimpleAlertWindowType.NoBtn) { alignType = Align.Left });
    }
}
