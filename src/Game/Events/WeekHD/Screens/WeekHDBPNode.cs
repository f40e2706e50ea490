/*
 * Fills the pass table when the page is shown and at each startBPAction, as long as the event has
 * current pass data.
 */
namespace WeekHDUI;

/// <summary>The event's pass.</summary>
public sealed partial class WeekHDBPNode : EventPage<WeekHDData>
{
    protected override void Show()
    {
        Scope.Listen(Event, it => it.startBPAction += _ => reloadView());
        reloadView();
    }

    private void reloadView()
    {
        if (Event.curBPData is not { } pass)
            return;

        days.reload(educationNode, pass, (track, product) =>
        {
            // A tap on a track without a product, or one already bought, does nothing.
            if (product != null && !pass.HasBought(track))
                educationData.buyIAP(product);
        });
    }
}
