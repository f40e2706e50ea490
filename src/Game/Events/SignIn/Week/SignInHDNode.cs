/*
 * Shows the page named after the event's id and fills its list of days, passing along a callback
 * that handles the purchase of a track.
 */
namespace SignInHDUI;

/// <summary>The days of a sign-in event.</summary>
public sealed partial class SignInHDNode : EventPage<SignInHDData>
{
    protected override void Show()
    {
        page.SelectedPage = ObjectConvert.toString(Event.id, "");
        days.reload(educationNode, Event, (track, product) =>
        {
            // With three tracks, a separate window offers the chosen one. With two, the purchase
            // starts directly, unless there is no product or the event is paid for.
            if (Event.TrackCount == 3)
                PopupManager.Instance.ShowWindow(new SignInHDPurchaseWindow(Event, track));
            else if (product != null && !Event.paid)
                educationData.buyIAP(product);
        });
    }
}
