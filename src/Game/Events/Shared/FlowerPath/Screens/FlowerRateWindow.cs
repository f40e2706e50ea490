namespace FlowerPathUI;

/// <summary>What each gift of a path may hold, with its chances.</summary>
public sealed class FlowerRateWindow(FlowerPathData data) : PopupWindow<FlowerRateMainNode, FlowerRateNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.exitBoxInfoList.Fill(data.config.lottery.treeConfig.exitGiftNodes, (FlowerGiftRatesNode card, LotteryNodeConfig gift) =>
        {
            card.giftLoader.Url = $"ui://{data.appearance.packageName}/Gift{gift.id}";
            card.poolList.Fill(gift.rewardPools, static (FlowerPoolRatesNode row, LotteryPoolConfig pool) =>
                row.list.Fill<FlowerRateCellNode, LotteryRate>(pool.Rates, ShowRate));
        });
    }

    private static void ShowRate(FlowerRateCellNode cell, LotteryRate rate)
    {
        cell.itemNode.reload(rate.Reward);
        cell.rateLabel.Text = rate.Text;
        var isBox = rate.Reward.FirstOrDefault() is { rewardType: SimpleRewardType.LuckyBox, IsOfSharedBox: false };
        cell.itemNode.hideLabel.SelectedIndex = isBox ? 1 : 0; // the content of a lucky box is decided when it is opened
        cell.itemNode.Touchable = !isBox;
    }
}
