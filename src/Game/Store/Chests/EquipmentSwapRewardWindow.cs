/*
 * Shows the first reward of a list and lets the player watch an ad for a chance to replace it. A
 * successful ad leads through EquipmentSwap.Try, and the new piece takes over firstReward and the
 * view. Closing redeems the list, arranges the callback through RewardWindow and then runs the
 * base close.
 */
using CommonUI;

namespace Game.Store;

/// <summary>Shows a single piece from a silver chest, and offers an <see cref="EquipmentSwap"/> for one or two stars.</summary>
public sealed class EquipmentSwapRewardWindow(SimpleRewardListConfig reward, Action? callback = null)
    : BattleWindow<EquipmentSwapRewardMainNode, EquipmentSwapRewardNode>
{
    /// <summary>
    /// Set before the rewards are redeemed, so that a second call during closing cannot redeem them
    /// again.
    /// </summary>
    private bool isClosing;

    /// <summary>
    /// Read at construction, so the list must hold at least one entry.
    /// </summary>
    public SimpleRewardConfig firstReward { get; private set; } = reward[0];

    private StoreDataRoot Store => educationData.storeDataRoot;

    public override void CloseBtnEvent()
    {
        if (isClosing)
            return;

        isClosing = true;
        // This is the list the window was opened with; EquipmentSwap.Try has already redeemed a
        // replacement.
        Redeem(reward);
        RewardWindow.GoOnAfter(reward, callback);
        if (firstReward.rewardType == SimpleRewardType.Equipment && HasMainScreen)
            educationNode.FlyCopy(viewNode.itemNode, educationNode.uiNode.equipmentTabBtn);
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
        var adsUtils = Scope.AddAds(AdsScene.SCENE_SWAP_EQUIPMENT, playAdsResult);
        viewNode.confirmBtn.Clicked.Add(CloseBtnEvent);
        viewNode.adsBtn.Clicked.Add(() =>
        {
            if (Store.canSwapEquip)
                adsUtils.btnEvent();
            else
                Toast.Show("今天更换3星装备的次数已达上限");
        });
        reloadView();
    }

    private void playAdsResult(bool result)
    {
        // Takes is asked again before Try, because the piece may have changed since the button was
        // shown and Try already reverses the old reward.
        if (!result || !EquipmentSwap.Takes(firstReward) || EquipmentSwap.Try(educationData, firstReward) is not { } better)
            return;

        firstReward = better;
        reloadView();
        viewNode.trialPopAni.Play();
    }

    private void reloadView()
    {
        var isPoor = EquipmentSwap.Takes(firstReward);
        viewNode.showAdsBtn.SelectedIndex = isPoor && Store.canSwapEquip ? 1 : 0;
        viewNode.succRateLabel.Text = !isPoor ? ""
            : !Store.canSwapEquip ? LocalizedUtils.StringForKey("今天换3星次数已用完，每天[color=#ff6600]0点[/color]刷新。")
            : LocalizedUtils.Format(
                "{0}概率成功,今日还可成功{1}次", EquipmentSwap.ChanceText(Store), IntConvert.colorString(Store.remainEquipSwapCount));
        viewNode.itemNode.reload(firstReward);
        // The name is copied from itemNode, which must therefore be reloaded first.
        viewNode.nameLabel.Text = viewNode.itemNode.nameLabel.Text;
        viewNode.descNode.reload(educationNode, firstReward);
    }
}
