/*
 * Pays out the gains since the last claim, once by the button or twice after an ad. OnInit
 * collects the weapons in use and wires the buttons, and reloadView redraws the amounts every
 * second. reward and ExpPerWeapon are worked out anew from IdleTime at each read, so a claim has
 * to read them before it restarts the time, and pays only after that restart has succeeded.
 */
using OfflineUI;

namespace Game.Meta;

/// <summary>Shows the offline gains since the last claim. A tea break doubles them, except the weapon experience.</summary>
public sealed class OfflineRewardWindow : BattleWindow<OfflineRewardMainNode, OfflineRewardNode>
{
    /// <summary>Seconds of gains from which on the window opens by itself at the start of the game.</summary>
    public const int WorthShowing = 1800;

    private List<WeaponData> weapons = [];

    private int MaxStage => educationData.chapterData?.maxStage ?? 0;

    private SimpleRewardListConfig reward => educationData.getOfflineReward(educationData.IdleTime, MaxStage);

    /// <summary>Weapons at their top level leave their share to the others.</summary>
    private double ExpPerWeapon => educationData.getWeaponExpByOffline(educationData.IdleTime, MaxStage)
        / (double)Math.Max(1, weapons.Count(static weapon => !weapon.isMaxLevel));

    protected override void OnInit()
    {
        base.OnInit();
        // Suits without a weapon drop out here, because OfType skips nulls.
        weapons = [.. educationData.heroData.suits.Values.Select(static suit => suit.weapon?.weapon).OfType<WeaponData>()];
        viewNode.unarmedLabel.Visible = weapons.Count == 0;
        var adsUtils = Scope.AddAds(AdsScene.SCENE_OFFLINE_DOUBLEREWARD, playAdsResult);
        viewNode.btn.Clicked.Add(() => onClaimReward(1));
        viewNode.adsBtn.Clicked.Add(adsUtils.btnEvent);
        viewNode.infoBtn.Clicked.Add(ShowRules);
        viewNode.BrowseSegments(educationNode);
        Scope.EverySecond(reloadView);

        var vipSkillList = educationData.VipPerks(VIPSkill.OfflineGold, VIPSkill.OfflineTimeByStage, VIPSkill.TotalOfflineTime);
        viewNode.hasVipTips.SelectedIndex = vipSkillList.Count > 0 ? 1 : 0;
        viewNode.vipLabel.reload(educationNode, () => new VipInfoWindow(vipSkillList));
    }

    private void reloadView()
    {
        // Without server time there is no valid span to show, so the rewards are emptied and the
        // method stops before reading any gains.
        if (!NTPManager.Instance.isEffective)
        {
            viewNode.timeLabel.Text = LocalizedUtils.StringForKey("网络异常");
            viewNode.rewardList.ItemCount = 0;
            return;
        }

        var (seconds, cap, gains) = (educationData.IdleTime, educationData.MaxIdleTime, reward);
        viewNode.rewardList.FillRewards(gains.rewardList);
        viewNode.emptyLabel.Visible = gains.count == 0;
        // With three weapons, one of them at its top level, 900 experience makes 900 / 2 = 450 a
        // row. If all are at the top, the divisor stays 1 instead of 0.
        viewNode.weaponLevelList.Fill(weapons, (OfflineWeaponLevelNode row, WeaponData weapon) => row.reload(weapon, ExpPerWeapon));
        // Weapon experience alone does not bring up the ad button, since only the other gains are
        // doubled.
        viewNode.showAdsBtn.SelectedIndex = gains.count > 0 && educationData.unlockSystemDataRoot.offlineDoubleRewardData.isUnlock ? 1 : 0;
        viewNode.timeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(seconds);
        viewNode.timeLimitLabel.Text = LocalizedUtils.Format("(上限{0})", DateTimeFormatter.Default1Unit.GetFormatString(cap));
        (viewNode.timeBar.Max, viewNode.timeBar.Value) = (cap, seconds);
    }

    /// <summary>
    /// An ad that yields no result of true leaves the gains unclaimed and the window open.
    /// </summary>
    private void playAdsResult(bool result)
    {
        if (result)
            onClaimReward(2);
    }

    private void onClaimReward(int rewardRate)
    {
        // Both are read before the claim time moves, as IdleTime shrinks with it. The share is
        // also fixed before the loop, so a weapon that reaches its top level there does not change
        // what the next one gets.
        var (gains, exp) = (reward * rewardRate, ExpPerWeapon);
        // Fails while the server's time is unknown; nothing is paid then, and the gains remain for
        // a later claim.
        if (!educationData.updateOfflineClaimTime())
        {
            reloadView();
            return;
        }

        foreach (var weapon in weapons)
            educationData.addWeaponExp(weapon, exp);
        educationData.claimReward(gains, RewardChannel.Offline);
        educationNode.onClaimReward(gains);
        CloseBtnEvent();
    }

    private void ShowRules()
    {
        var cap = StringConvert.colorString(DateTimeFormatter.Default2Unit.GetFormatString(educationData.MaxIdleTime), "#FF6600");
        var rules = LocalizedUtils.Format("·最多储存{0}的挂机收益\n·学习特定[color=#ff6600]门派心法[/color]及提升Vip等级可以提高挂机时间上限", cap);
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(LocalizedUtils.StringForKey("系统规则"), rules, SimpleAlertWindowType.NoBtn) { alignType = Align.Left });
    }
}
