namespace BeginnersPackUI;

/// <summary>The rewards of one day of the beginners' pack.</summary>
public partial class BeginnersPackPriceNode
{
    public void setPackConfig(int dayIndex, BeginnersPackStatus status, SimpleRewardListConfig goods)
    {
        titleLabel.Text = LocalizedUtils.Format("第{0}天可领取", dayIndex + 1);
        claimed.SelectedIndex = status == BeginnersPackStatus.Claimed ? 1 : 0;
        rewardList.Fill(goods, (BeginnersPackRewardNode cell, SimpleRewardConfig one) =>
        {
            cell.status.SelectedIndex = (int)status;
            cell.node.reload(one);
        });
    }
}
