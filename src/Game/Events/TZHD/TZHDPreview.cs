namespace Game.Events;

/// <summary>The pigeon's road with two parcels taken.</summary>
public sealed class TZHDPreview : EventPreview
{
    public TZHDPreview() : base(week: 4) => Open("the road", static () =>
    {
        var data = Hub.tzhdData!;
        data.rewardList.Take(2).ToList().ForEach(reward => Hub.claimTZHDReward(data, reward));
        return new TZHDWindow(data);
    });
}
