namespace Game.Battle;

/// <summary>Applies the player's blessings to the hero, also those that he gets during the battle.</summary>
public partial class Hero
{
    private readonly Scope blessings = new();

    private void startBless()
    {
        mainData.blessDataRoot?.dataList.ForEach(bless => ins.addBless(bless, BlessSourceType.WeekHD));
        blessings.Listen(mainData, it =>
        {
            it.addBlessAction += (bless, source) =>
                textObject.addText(ins.addBless(bless, source).tag, LocalizedUtils.StringForKey("获得") + bless.name, 2, page: "normal");
            it.resetBlessAction += ins.resetBlessBySource;
        });
    }

    private void stopBless()
    {
        blessings.Clear();
        clearBless();
    }
}
