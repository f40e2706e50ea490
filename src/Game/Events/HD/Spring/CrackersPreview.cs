/*
 * Scripts a preview of the crackers page, from a partly played state through a live draw to a
 * saying's card.
 */
namespace Game.Events;

/// <summary>The crackers with some sayings complete, their tasks, a cracker, and the card of a saying.</summary>
public sealed class CrackersPreview : EventPreview
{
    public CrackersPreview() : base(week: 5)
    {
        Open("the sayings", () =>
        {
            Hub.addHDCount(3, Event);
            // drawHDSf takes no points, so these 13 draws leave the 3 added ones for the tap on
            // the draw button later.
            for (var i = 0; i < 13; i++)
                Hub.drawHDSf(Event);
            Hub.claimHDSfPhaseReward(Event.currData!.sfActivePhase[0]);
            return new HDCommonWindow(Event);
        });
        Step("its tasks", () => Top<HDCommonWindow>().ShowTab(HDModule.Task));
        Step("a cracker goes off", () =>
        {
            var page = Top<HDCommonWindow>();
            // The tab is shown first so that the page exists when its button is looked up.
            page.ShowTab(HDModule.SpringFestival);
            Tap(page.Page<HDUI.HDSfRewardNode>()!.drawBtn);
        });
        Expect("the string has burnt", () => UIRoot.Instance.TopWindow is HDSfRewardWindow);
        Step("its word", static () => { });
        // Needs at least two sayings in this run.
        Open("a card", () => new HDSfShareWindow(Event.currData!.sfActivePhase[1]));
    }

    private static HDData Event => Hub.hdData3!;
}
