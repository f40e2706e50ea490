namespace Game.Events;

/// <summary>A bingo board that is more than half open, and the event's other pages.</summary>
public sealed class BingoPreview : EventPreview
{
    public BingoPreview() : base(week: 6)
    {
        Open("the board", () =>
        {
            var data = Hub.hdData16!;
            Hub.addHDCount(24, data);
            Hub.claimStageReward(data.currData!.stageList[0], data);
            for (var i = 0; i < 15; i++)
                Hub.claimBingoCommonReward(data);
            return new BingoHDWindow(data);
        });
        Step("its tasks", () => Top<BingoHDWindow>().ShowTab(HDModule.Task));
        Step("its packs", () => Top<BingoHDWindow>().ShowTab(HDModule.Store));
    }
}
