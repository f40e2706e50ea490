namespace Game.Modes;

/// <summary>The base of the windows for raids and ruins. However it closes, the reward is paid and the board continues.</summary>
public abstract class TourVisitWindow<T, TView>(TourData tourData, Action<TourData>? callback) : BattleWindow<T, TView>
    where T : UIComponent where TView : UIComponent
{
    private bool isPaid, isOver;

    public override int showResource => Resource.LGPoint;

    public override bool CanAppQuit => false;

    protected TourData tourData { get; } = tourData;

    /// <summary>If the main screen ends instead, the visit stays in the save and starts again later.</summary>
    public override void Dispose()
    {
        var boardWaits = !isOver && HasMainScreen;
        isOver = true;
        if (boardWaits && !isPaid)
            Pay();
        base.Dispose();
        if (boardWaits)
            callback?.Invoke(tourData);
    }

    /// <summary>Ends the visit in the hub and returns the reward.</summary>
    protected abstract SimpleRewardListConfig Pay();

    protected void PayAndTell(string title, string story)
    {
        isPaid = true;
        PopupManager.Instance.ShowWindow(new RewardWindow(Pay(), CloseBtnEvent) { title = title, title2 = story });
    }
}
