namespace Game.UI;

/// <summary>The offer to turn a piece of one or two stars on the page into one of three for a tea break.</summary>
public partial class RewardWindow
{
    private const float HalfTurn = 0.5f;

    private SimpleRewardConfig? ToSwap => curSegReward.FirstOrDefault(EquipmentSwap.Takes);

    private string? OfferSwap()
    {
        var store = educationData.storeDataRoot;
        viewNode.showAdsExhaustLabel.SelectedIndex = store.canSwapEquip ? 0 : 1;
        if (!store.canSwapEquip || ToSwap == null)
            return null;

        Adapter.adsBtn.Text = LocalizedUtils.StringForKey("换为3星");
        Adapter.adsDescLabel.Text = LocalizedUtils.Format(
            "{0}概率将一个1-2星装备更换为[color=#ff6600]3星[/color],今日还可成功更换{1}次",
            EquipmentSwap.ChanceText(store), IntConvert.colorString(store.remainEquipSwapCount));
        extraButtonList.AddRange(Adapter.adsDescLabel, Adapter.adsBtn);
        return AdsScene.SCENE_SWAP_EQUIPMENT;
    }

    private void SwapEquipment()
    {
        if (ToSwap is not { } entry || EquipmentSwap.Try(educationData, entry) is not { } better)
            return;

        (entry.rewardType, entry.rewardId, entry.rewardInstance, entry.count) =
            (better.rewardType, better.rewardId, better.rewardInstance, better.count);
        TurnOver(curSegReward.rewardList.IndexOf(entry));
        reloadAdsBtn();
        StackButtons();
    }

    private void TurnOver(int index)
    {
        var cell = CellOf(index);
        cell.SetPivot(0.5f, 0.5f, asAnchor: false);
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
