/*
 * Fills a bonus's page and keeps it current. `reload` stores the bonus and product that the other
 * methods read, then draws everything once. Afterwards a timer redraws the time left, reward
 * changes redraw the count and purchase state, and the store's initialization redraws the prices.
 */
using EducationUI;

namespace CommonUI;

/// <summary>The page of a bonus over its picture: the time left, the count, the offer of the luxury track, and the rows.</summary>
public partial class BonusPageNode
{
    private const int WorthOverPrice = 4;

    private IBonusLadder bonus = null!;
    private ShopProductConfig? product;

    public void reload(EducationNode educationNode, IBonusLadder bonus, ShopProductConfig? product, Func<bool> buy)
    {
        Scope.Renew(educationNode);
        (this.bonus, this.product) = (bonus, product);
        remainTimeLabel.Text = LocalizedUtils.StringForKey("距离结束剩余：");
        // Set before the list loads, since the list calls it while filling rows.
        rewardList.Progress = Progress;
        rewardList.reload(educationNode, bonus);
        claimAllButton.reload(educationNode, bonus);
        Scope.On(buyBtn.Clicked, () => buy());
        Scope.Listen(bonus, it => it.anyRewardStateChangeEvent += ShowState);
        Scope.Listen(StoreManager.Instance, it => it.initializedEvent += reloadPrice);
        Scope.EverySecond(reloadRemainTime);
        reloadRemainTime();
        reloadPrice();
        ShowState();
    }

    private void reloadRemainTime() =>
        remainTimeValue.Text = DateTimeFormatter.Default2Unit.GetFormatString(bonus.openData?.remainTime ?? 0);

    private void reloadPrice()
    {
        priceBeforeDiscountLabel.Text = product?.getProductPriceByRate(WorthOverPrice) ?? "";
        buyBtn.Text = product?.getProductPrice() ?? "";
        vipCountLabel.Text = $"+{product?.VipPoint ?? 0}";
    }

    private void ShowState()
    {
        countLabel.Text = $"{bonus.Count}";
        valid.SelectedIndex = bonus.HasBought(RewardTrack.Paid) ? 0 : 1;
    }

    private float Progress()
    {
        var reached = bonus.Rows.Count(row => row.id <= bonus.Count);
        // With all rows reached, or none existing, there is no next row to index below.
        if (reached == bonus.Rows.Count)
            return reached;

        var from = reached == 0 ? 0 : bonus.Rows[reached - 1].id;
        // With row ids 5, 10 and 20, a count of 12 gives 2 + (12 - 10) / (20 - 10) = 2.2.
        return reached + (float)(bonus.Count - from) / (bonus.Rows[reached].id - from);
    }
}
