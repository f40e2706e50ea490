using DiceUI;

namespace Game.Events;

/// <summary>
/// The page of a dice event. Its layout has the cells "node1" to "node16", "heroNode", "diceBtn", "buyBtn", "eventLabel", "eventInfoBtn"
/// and "throwNode".
/// </summary>
public abstract partial class DiceBoard : EventPage<HDData>
{
    private List<DiceRewardNode> rewardNodes = [];

    protected HDContentData Content => Event.currData!;

    protected abstract DiceLook Look { get; }

    private DiceAZhaiNode Walker => GetChild<DiceAZhaiNode>("heroNode")!;

    private DiceThrowNode Throw => GetChild<DiceThrowNode>("throwNode")!;

    protected static void Open(Window window) => PopupManager.Instance.ShowWindow(window);

    protected override void Show()
    {
        rewardNodes = [.. Enumerable.Range(1, HDDiceMapData.TileCount).Select(number => GetChild<DiceRewardNode>($"node{number}")!)];
        if (Content.curDiceMap is { } map)
        {
            shownLap = map.Lap;
            map.instanceDatas.ForEach(tile => rewardNodes[tile.index].reload(Look, tile));
            Walker.reload(rewardNodes, map.index);
            Walker.Dress(educationNode.battleObject?.hero);
        }

        var diceBtn = GetChild<DiceBtn>("diceBtn")!;
        diceBtn.reload(educationNode, Event, () => IsFreeThrowNext);
        Scope.On(diceBtn.Clicked, onThrowDiceEvent);
        Scope.On(Throw.confirmBtn.Clicked, onConfirmBtnEvent);
        Scope.On(GetChild("buyBtn")!.Clicked, onBuyBtnEvent);
        Scope.On(GetChild("eventInfoBtn")!.Clicked, () => Open(new DiceEventWindow(Look, Event)));
        Scope.Listen(Content, it => it.triggerEventEffectAction += reloadEvent);
        reloadEvent();
        StartTurns();
    }

    protected abstract void onBuyBtnEvent();

    /// <summary>The effect that an answer leads to, and whether the answer was a lucky one.</summary>
    protected abstract (HDEventEffectConfig? Effect, bool IsLucky) OutcomeOf(StageRewardOption option);

    /// <summary>Called when the cells show a new map.</summary>
    protected virtual void OnDealt() { }

    private void reloadEvent()
    {
        var running = Content.eventEffectInstList.FirstOrDefault() is { over: false } newest ? newest : null;
        Scope.Fresh("effect").Listen(running, it => it.eventCompleteAction += reloadEvent);
        GetChild("eventLabel")!.Text = running == null
            ? LocalizedUtils.Format(Look.NoEffect)
            : LocalizedUtils.Format(Look.RunningEffect, running.config.displayDesc);
    }
}

/// <summary>The pictures, source texts and tea breaks of one dice event.</summary>
public sealed record DiceLook
{
    /// <summary>
    /// The package with the pictures "Adventure" and "Mishap", one for each kind of cell ("Cell" and its kind), and the effects'
    /// icons.
    /// </summary>
    public required string Package { get; init; }

    public required Func<HDEventEffectConfig, string> IconOf { get; init; }

    public required string NoDice { get; init; }

    public required string NoEffect { get; init; }

    public required string RunningEffect { get; init; }

    public required string RerollScene { get; init; }

    /// <summary>Null where the dice button offers no free throw.</summary>
    public string? FreeThrowScene { get; init; }

    public required RewardAdsType DoublingAds { get; init; }

    /// <summary>One of <see cref="RewardWindowBgType"/>.</summary>
    public required string LapBackground { get; init; }

    public string Picture(string name) => $"ui://{Package}/{name}";
}
