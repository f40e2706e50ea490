namespace Game.Events;

/// <summary>The money jar's shop, and the jar before and after it is full.</summary>
public sealed class MoneyJarPreview : EventPreview
{
    public MoneyJarPreview() : base(week: 1)
    {
        Open("the cabinet", () =>
        {
            Hub.addHDCount(4, Event);
            return new CXHDWindow(Event);
        });
        Step("its packs", () => Top<CXHDWindow>().ShowTab(HDModule.Store));
        Open("the jar", () => new CXHDChestWindow(Event));
        Step("the jar is full", () => Hub.addHDCount(10, Event));
    }

    private static HDData Event => Hub.hdData15!;
}
