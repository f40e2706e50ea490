namespace Game.Modes;

/// <summary>A raid or a ruin. The board waits for it, so however it ends, the visit is paid and the board goes on.</summary>
public abstract class TourVisitWindow<T, TView>(TourData tourData, Action<TourData>? callback) : BattleWindow<T, TView>
    where T : UIComponent where TView : UIComponent
{
    private bool isPaid, isOver;

    public override int showResource => Resource.LGPoint;

    public override bool CanAppQuit => false;

    protected TourData tourData { get; } = tourData;

    /// <summary>When the main screen ends instead, the visit stays in the save and is presented again.</summary>
    public override void Dispose()
    {
        var boardWaits = !isOver && HasMainScreen;
        isOver = true;
        if (boardWaits && !isPaid)
        {
            foreach (var one in Pay().Where(static one => one.rewardType == SimpleRewardType.Resource))
                educationNode.runResourceCollectAnimation(UIRoot.Instance.Size / 2, one.rewardId, one.count);
        }

        base.Dispose();
        if (boardWaits)
            callback?.Invoke(tourData);
    }

    /// <summary>Ends the visit in the hub.</summary>
    protected abstract SimpleRewardListConfig Pay();

    protected void PayAndTell(string title, string story)
    {
        isPaid = true;
        PopupManager.Instance.ShowWindow(new RewardWindow(Pay(), CloseBtnEvent) { title = title, title2 = story });
    }
}
