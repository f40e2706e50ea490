namespace Game.Events;

/// <summary>The daily lots before and after some draws, and the window that doubles a stage's gems.</summary>
public sealed class DailyLotsPreview : EventPreview
{
    public DailyLotsPreview() : base(week: 2)
    {
        Open("the board", () => new GQHDWindow(Hub.kfqdData2!));
        Open("two draws later", () =>
        {
            Hub.addKFQDCount(byFree: true, Hub.kfqdData2!, Hub.kfqdData2!.rewards[3]);
            Hub.addKFQDCount(byFree: false, Hub.kfqdData2, Hub.kfqdData2.rewards[9]);
            return new GQHDWindow(Hub.kfqdData2);
        });
        Open("doubling", () => new GQHDGemWindow(Hub.kfqdData2!, Hub.kfqdData2!.stages[5]));
    }
}
