namespace TZHDUI;

/// <summary>The pigeon's road, with a parcel at each bend. The pigeon waits at the first that is not taken.</summary>
public sealed partial class TZHDRewardNode : EventPage<TZHDData>
{
    private const int Parcels = 5;

    protected override void Show() => reloadView();

    private void reloadView()
    {
        var next = Event.rewardList.Find(static reward => !reward.isClaimed);
        list.Fill(Event.rewardList, (TZHDRewardCellNode cell, TZHDRewardData reward, int place) =>
        {
            cell.side.SelectedIndex = place % 2;
            cell.parcel.Url = $"ui://TZHDUI/Parcel{place % Parcels + 1}";
            cell.isNext.SelectedIndex = reward == next ? 1 : 0;
            cell.isClaimed.SelectedIndex = reward.isClaimed ? 1 : 0;
            cell.titleLabel.Text = LocalizedUtils.StringForKey(reward.config.title);
            cell.descLabel.Text = LocalizedUtils.StringForKey(reward.config.desc);
            cell.list.FillRewards(reward.config.reward);
            cell.Scope.On(cell.btn.Clicked, () => Claim(reward));
        });
    }

    private void Claim(TZHDRewardData reward)
    {
        if (educationData.claimTZHDReward(Event, reward) is not { } given)
            return;

        PopupManager.Instance.ShowWindow(new RewardWindow(given));
        reloadView();
    }
}
