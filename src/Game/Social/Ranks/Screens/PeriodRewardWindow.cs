using CommonUI;

namespace Game.Social;

/// <summary>The player's place in an ended period, and its reward. He gets the reward however the window is closed.</summary>
/// <param name="channel">The source of the reward, one of <see cref="RewardChannel"/>.</param>
public abstract class PeriodRewardWindow<T, TView>(string channel) : PopupWindow<T, TView> where T : UIComponent where TView : UIComponent
{
    private SimpleRewardListConfig rewards = [];
    private UIList? list;

    public bool IsTaken { get; private set; }

    protected abstract bool IsWaiting { get; }

    public override void CloseWindowDoEvent(Action action)
    {
        addRemovedFromStageEvent(action);
        Take();
    }

    protected override void OnInit()
    {
        base.OnInit();
        PopupWindowSFX = "Reward";
    }

    protected void Offer(SimpleRewardListConfig earned, UIList rows, UIObject button)
    {
        earned.merge();
        rewards = [.. educationData.instantiateReward(earned).OrderBy(PlaceInList)];
        rows.FillWinnings(rewards);
        list = rows;
        button.Clicked.Add(Take);
    }

    /// <summary>Tells the server that the player has the reward.</summary>
    protected abstract void Acknowledge();

    private static int PlaceInList(SimpleRewardConfig reward) => reward.rewardType * 10_000 + 1000 * reward.rewardType switch
    {
        SimpleRewardType.Resource => reward.rewardId,
        SimpleRewardType.Equipment when reward.equipmentData?.config is { } piece => piece.quality.id + piece.type,
        _ => 0,
    };

    private void Take()
    {
        // At a second tap, while the window closes, the next reward may already wait.
        if (!IsTaken && IsWaiting)
        {
            educationData.claimReward(rewards, channel);
            educationData.Redeem(rewards);
            Acknowledge();
            foreach (var cell in list!.Children.OfType<ItemNode>())
                educationNode.runResourceCollectAnimation(cell);
        }

        IsTaken = true;
        CloseBtnEvent();
    }
}
