/*
 * Opens the parcel window, then marks parcels 1 and 2 as paid directly, without a purchase or a
 * reward.
 */
namespace Game.Events;

public sealed class JXHLPreview : EventPreview
{
    public JXHLPreview() : base(1)
    {
        Open("the pile", () => new JXHLWindow(Hub.jxhlDataRoot!));
        Step("the free parcel and one more are taken", () =>
        {
            Hub.jxhlDataRoot!.getData(1)!.pay();
            Hub.jxhlDataRoot.getData(2)!.pay();
        });
    }
}
