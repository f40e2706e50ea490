using TourUI;

namespace Game.Modes;

/// <summary>Describes the event of a cell: luck, a mishap, or a chance for a raid or ruin.</summary>
/// <param name="reward">Already paid, or the highest possible reward of a raid or a ruin.</param>
/// <param name="callback">Continues the board.</param>
public sealed class TourEventWindow(TourData tourData, SimpleRewardListConfig reward, Action<TourData>? callback)
    : BattleWindow<TourEventMainNode, TourEventNode>
{
    private bool isConfirmed;

    public override int showResource => Resource.LGPoint;

    /// <summary>The back key confirms, too, because the board waits for this window.</summary>
    public override void CloseBtnEvent()
    {
        if (isConfirmed)
            return;

        isConfirmed = true;
        if (tourData.diceRewardType == TourRewardType.rob)
            PopupManager.Instance.ShowWindow(new TourRobWindow(tourData, callback));
        else if (tourData.diceRewardType == TourRewardType.ruin)
            PopupManager.Instance.ShowWindow(new TourRuinWindow(tourData, callback));
        else
            Collect();
        base.CloseBtnEvent();
    }

    /// <summary>Closed together with all windows, it must not leave the board waiting. A raid or a ruin is still to come then.</summary>
    public override void Dispose()
    {
        var boardWaits = !isConfirmed && HasMainScreen;
        isConfirmed = true;
        base.Dispose();
        if (boardWaits)
            callback?.Invoke(tourData);
    }

    protected override void OnInit()
    {
        base.OnInit();
        var (kind, text) = (tourData.diceRewardType, tourData.diceRewardData?.getDesc() ?? "");
        viewNode.btn1.Clicked.Add(CloseBtnEvent);
        viewNode.typePage.SelectedPage =
            kind switch { TourRewardType.rob => "rob", TourRewardType.ruin => "social", _ => "basic" };
        viewNode.scene.SelectedPage =
            kind is TourRewardType.rob or TourRewardType.ruin or TourRewardType.debuff ? $"{kind}" : "chance";
        if (kind is TourRewardType.rob or TourRewardType.ruin)
        {
            viewNode.friendNode.reload(tourData);
            viewNode.descLabel.Text = LocalizedUtils.Format(text, Markup.Escape(tourData.friend.userName));
        }
        else
        {
            viewNode.descLabel.Text = LocalizedUtils.StringForKey(text);
            if (tourData.diceRewardData?.config.PictureOf(text) is { } picture)
                viewNode.bgLabel.Icon = picture;
        }

        viewNode.rewardList.FillRewards(reward.rewardList);
    }

    private void Collect()
    {
        Redeem(reward);
        foreach (var (place, one) in reward.Index())
        {
            if (one.rewardType == SimpleRewardType.Resource)
                educationNode.runResourceCollectAnimation(viewNode.rewardList.GetItem(place)!, one.rewardId, one.count);
        }

        callback?.Invoke(tourData);
    }
}
