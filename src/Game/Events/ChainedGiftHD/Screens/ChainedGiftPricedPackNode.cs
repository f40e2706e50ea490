namespace ChainedGiftHDUI;

/// <summary>The card of one gift in a chain.</summary>
public sealed partial class ChainedGiftPricedPackNode
{
    /// <param name="number">The gift's place in the whole chain, counted from 1.</param>
    public void Show(ChainedGift gift, int number, bool isHead)
    {
        isUnlocked.SelectedIndex = isHead ? 1 : 0;
        isPaid.SelectedIndex = gift.Product == null ? 0 : 1;
        numberLabel.Text = $"{number}";
        pricedPackItemList.FillRewards(gift.Rewards, isClaimed: false);
        purchaseButton.Text = lockedLabel.Text = gift.Product?.getProductPrice() ?? LocalizedUtils.StringForKey("免费");
        vipLabel.Text = $"+{gift.Product?.VipPoint}";
    }
}
