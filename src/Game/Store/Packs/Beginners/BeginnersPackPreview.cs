namespace Game.Store;

/// <summary>The beginners' pack on offer, and on the day after its purchase.</summary>
public sealed class BeginnersPackPreview : PlayerPreview
{
    public BeginnersPackPreview() : base(SamplePlayer.Mid)
    {
        Open("on offer", () =>
        {
            Hub.beginnersPackConfig.applyOverride(new() { ["lvUpperLimit"] = 200 });
            Pack.closingTime = NTPManager.Instance.time + IC.OneDay;
            return new BeginnersPackWindow();
        });
        Open("the second day", () =>
        {
            Pack.purchaseTime = NTPManager.Instance.time;
            Pack.onFirstDayClaimed();
            Pack.packStats[1] = BeginnersPackStatus.Unlock;
            return new BeginnersPackWindow();
        });
    }

    private static BeginnersPackData Pack => Hub.beginnersPackData;
}
