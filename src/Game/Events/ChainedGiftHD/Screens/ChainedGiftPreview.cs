/*
 * Steps through the two gift chain windows in states made by changing the shared Hub data before a
 * window opens. The steps build on each other: the ruler chain is first moved on to its last two
 * gifts and then to its end.
 */
namespace Game.Events;

/// <summary>Both gift chains, and one of them near its end.</summary>
public sealed class ChainedGiftPreview : EventPreview
{
    public ChainedGiftPreview() : base(3)
    {
        Open("the ruler", () => new ChainedGiftHDWindow());
        Open("the vine", () => new ChainedGiftHD2Window());
        Open("the last two", () =>
        {
            // With 10 packs the loop stops at index 8, which leaves two gifts to show.
            while (Hub.chainedGiftHDData.currentUnlockedPackIndex < Hub.chainedGiftHDData.Packs.Count - 2)
                Hub.chainedGiftHDData.increasePackIndex();
            return new ChainedGiftHDWindow();
        });
        Open("all taken", () =>
        {
            while (Hub.chainedGiftHDData.Head != null)
                Hub.chainedGiftHDData.increasePackIndex();
            return new ChainedGiftHDWindow();
        });
        Open("all melons taken", () =>
        {
            while (Hub.chainedGiftHD2Data.Head != null)
                Hub.chainedGiftHD2Data.TakeHead();
            return new ChainedGiftHD2Window();
        });
    }
}
