/*
 * Offers to exchange one low-star piece on the current page and carries the exchange out.
 * OfferSwap, run from reloadAdsBtn, picks the piece and returns the scene; when playAdsResult
 * reports success, SwapEquipment rolls the chance and rewrites the picked entry. Both share
 * toSwapEquipment, so OfferSwap has to run first.
 */
namespace Game.UI;

/// <summary>A tea break may turn a piece of one or two stars on the page into one of three.</summary>
public partial class RewardWindow
{
    private const int WeaponChest = 203, GearChest = 303;
    private const float HalfTurn = 0.5f;

    private SimpleRewardConfig? toSwapEquipment;

    private string? OfferSwap()
    {
        var store = educationData.storeDataRoot;
        toSwapEquipment = curSegReward.FirstOrDefault(static one =>
            one is { rewardType: SimpleRewardType.Equipment, equipmentInstance.config: { isMaterial: false, quality.id: < EquipmentQuality.Q3 } });
        // The label depends on canSwapEquip alone: a page without a fitting piece gets no offer
        // but leaves the label at 0.
        viewNode.showAdsExhaustLabel.SelectedIndex = store.canSwapEquip ? 0 : 1;
        if (!store.canSwapEquip || toSwapEquipment == null)
            return null;

        Adapter.adsBtn.Text = LocalizedUtils.StringForKey("换为3星");
        Adapter.adsDescLabel.Text = LocalizedUtils.Format(
            "{0}概率将一个1-2星装备更换为[color=#ff6600]3星[/color],今日还可成功更换{1}次",
            StringConvert.colorString(
                FloatConvert.rateString(store.equipSwapSuccRate)), IntConvert.colorString(store.remainEquipSwapCount));
        extraButtonList.AddRange(Adapter.adsDescLabel, Adapter.adsBtn);
        return AdsScene.SCENE_SWAP_EQUIPMENT;
    }

    private void SwapEquipment()
    {
        // A failed roll returns before anything is counted or taken back, so the same piece stays
        // on offer.
        if (FloatConvert.toCCRandom01(1) >= educationData.storeDataRoot.equipSwapSuccRate)
        {
            Toast.Show("这次没能成功更换为3星装备..再继续试试");
            return;
        }

        var entry = toSwapEquipment!;
        var chest = entry.equipmentInstance!.config.isWeapon ? WeaponChest : GearChest;
        Toast.Show("已成功将一个1-2星装备更换为3星装备");
        educationData.addEquipSwapCount();
        educationData.reverseRewardWithOutIAP(entry);
        var drawn = educationData.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, chest, 1)]);
        educationData.claimReward(drawn, RewardChannel.EquipmentSwap);
        (entry.rewardType, entry.rewardId, entry.rewardInstance, entry.count) =
            (drawn[0].rewardType, drawn[0].rewardId, drawn[0].rewardInstance, drawn[0].count);
        // The entry was overwritten in place, so its index still names the cell to turn.
        TurnOver(curSegReward.rewardList.IndexOf(entry));
        // Runs OfferSwap again, which picks the next candidate or withdraws the offer.
        reloadAdsBtn();
        StackButtons();
    }

    private void TurnOver(int index)
    {
        var cell = CellOf(index);
        cell.SetPivot(0.5f, 0.5f, asAnchor: false);
        // Narrows the cell to nothing, changes its content while it has no width, then widens it
        // again, so the change itself is not seen.
        UIAction.createSequence(cell)
            .Append(UITweenConvert.scaleTo(cell, new Vector2(0, 1), HalfTurn))
            .Call(() =>
            {
                ShowReward(index, cell);
                Describe();
            })
            .Append(UITweenConvert.scaleTo(cell, Vector2.One, HalfTurn));
    }
}
