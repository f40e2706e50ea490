/*
 * Fills itself from the store's state when it opens, then lets one button act on firstPayStatus,
 * which is read again at the click.
 */
using StoreUI;

namespace Game.Store;

/// <summary>Shows the gift for the first purchase. Its button opens the packs, or claims the gift once it is earned.</summary>
public sealed class FirstPayWindow : BattleWindow<FirstPayMainNode, FirstPayNode>
{
    private StoreDataRoot Store => educationData.storeDataRoot;

    protected override void OnInit()
    {
        base.OnInit();
        // Takes back the option that was queued at the unlock, since the window is now open.
        PopupManager.Instance.RemovePopupOption(PopupNodeOption.FirstPayWindow);
        viewNode.itemNode.reload(Store.config.firstPayReward);
        viewNode.status.SelectedIndex = Store.firstPayStatus == FirstPayStatus.Locked ? 0 : 1;
        viewNode.confirmBtn.Clicked.Add(onClickConfirmBtn);
    }

    private void onClickConfirmBtn()
    {
        if (Store.firstPayStatus == FirstPayStatus.Locked)
        {
            PopupManager.Instance.HideAllWindow(this);
            Toast.Show("需要充值购买任意商品，才能领取4-5星武器哦");
            educationNode.GoToStore(StoreMainNode.PackPageIndex);
        }
        else if (educationData.claimFirstPay())
        {
            // Reached only after claimFirstPay has marked the gift, so a repeated click gives
            // nothing; the window closes either way.
            var gift = educationData.instantiateReward(Store.config.firstPayReward);
            educationData.claimReward(gift, RewardChannel.FirstPay, temp: true);
            educationNode.onClaimReward(gift);
        }

        CloseBtnEvent();
    }
}
