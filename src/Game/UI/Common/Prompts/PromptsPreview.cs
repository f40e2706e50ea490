/*
 * Opens each prompt in turn and taps through it. The steps act on the topmost window of a type, so
 * each must follow the one that opens it.
 */
namespace Game.UI;

/// <summary>Windows that open by themselves: help after a defeat, the rating, the introduction.</summary>
public sealed class PromptsPreview : PlayerPreview
{
    public PromptsPreview() : base(SamplePlayer.Mid)
    {
        Open("help", () => new HelpWindow());
        Open("the rating", () => new RateWindow());
        Step("three stars", () => Tap(Top<RateWindow>().viewNode.star3));
        // Three stars are below the limit of four, so this tap leads to the feedback offer instead
        // of the app's page.
        Step("the offer of feedback", () => Tap(Top<RateWindow>().viewNode.rateBtn));
        Open("the introduction", () => new GameIntroduceWindow(() => { }, LocalizedUtils.StringForKey(BattleObject.Introduction)));
        Expect("it types", () => Top<GameIntroduceWindow>().Status == GameIntroduceWindowStatus.Stay);
        Step("a tap shows all of it", () => Tap(Top<GameIntroduceWindow>().mainNode));
    }
}
