/*
 * Fits the shared dice board to the meadow event, giving it texts, ad scenes and a look. Show lets
 * the base build the board, then fills the step counter and the signpost. After that the step
 * event refreshes the counter, and OnDealt the signpost.
 */
namespace SpHDUI;

/// <summary>The board of the outing: a path round a meadow, with the next lap's reward on a signpost.</summary>
public sealed partial class SpHDDiceNode : DiceBoard
{
    public static DiceLook Meadow { get; } = new()
    {
        Package = "SpHDUI",
        IconOf = static effect => effect.url,
        NoDice = "骰子不足，通过做春日任务领取吧~",
        NoEffect = "踏春事件：暂无",
        RunningEffect = "踏春事件：{0}",
        RerollScene = AdsScene.SCENE_HD_REROLL,
        FreeThrowScene = AdsScene.SCENE_HD_FREEROLL,
        DoublingAds = RewardAdsType.HdAds,
        LapBackground = RewardWindowBgType.Spring,
    };

    protected override DiceLook Look => Meadow;

    protected override void Show()
    {
        base.Show();
        Scope.On(infoBtn.Clicked, () => Open(new SpHDRewardInfoWindow(Event)));
        Scope.Listen(Content, it => it.changeDiceStepAction += reloadCurStep);
        reloadCurStep();
        OnDealt();
    }

    protected override void onBuyBtnEvent() => Open(new HDExchangeWindow(Event));

    protected override (HDEventEffectConfig? Effect, bool IsLucky) OutcomeOf(StageRewardOption option)
    {
        // A result without an effect gives null and not lucky, since a comparison with null is
        // false. A step of 0 or more counts as lucky, a step of -2 does not.
        var effect = Content.config.eventEffect.GetValueOrDefault(option.result);
        return (effect, effect?.step >= 0);
    }

    protected override void OnDealt()
    {
        // Without a map or a lap reward the signpost is hidden.
        var reward = Content.curDiceMap is { } map ? Content.LapRewardOf(map) : null;
        nextRewardNode.Visible = reward != null;
        if (reward != null)
            nextRewardNode.reload(reward);
    }

    /// <summary>
    /// Tiles left are the tile count minus the index, so index 5 leaves five fewer than a full lap.
    /// A missing map counts as index 0.
    /// </summary>
    private void reloadCurStep() => progressLabel.Text = LocalizedUtils.Format(
        "距离起点还有[color=#e46a3e]{0}[/color]格，下次经过起点可获得", HDDiceMapData.TileCount - (Content.curDiceMap?.index ?? 0));
}
