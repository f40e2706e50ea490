namespace Game.Events;

/// <summary>The sandal, the tasks that pay gems, and the card to share.</summary>
public sealed class YWHDPreview : EventPreview
{
    public YWHDPreview() : base(week: 6)
    {
        Open("the sandal", static () => new YWHDWindow(Hub.ywhdData1!));
        Step("its tasks", static () => Top<YWHDWindow>().ShowTab(HDModule.YWHD2));
        Open("the card", static () => new YWHDShareWindow(Hub.ywhdData1!));
    }
}
