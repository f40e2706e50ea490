/*
 * Fills the page with a store list made from the pack ids, and leads back to the board by closing
 * itself.
 */
using HDCommonUI;
using ZQHDUI;

namespace Game.Events;

/// <summary>The night market's packs, with a button that leads to its board.</summary>
public sealed class ZQHDExchangeWindow(HDData hdData) : HDCommonWindow(hdData)
{
    /// <summary>
    /// Set by the board when it opens this window, so that going back doesn't open a second board.
    /// </summary>
    public bool IsOverBoard { get; init; }

    protected override EventPage MakePage(string module) => ZQHDExchangeNode.CreateInstance()!;

    protected override void OnInit()
    {
        base.OnInit();
        var stall = Page<ZQHDExchangeNode>()!;
        var packs = EventStoreNode.Selling(educationData.storeDataRoot.zqhdPackDataList.Select(static item => item.id));
        stall.packArea.AddChild(packs).Size = stall.packArea.Size;
        packs.reload(educationNode, this);
        stall.boardBtn.Clicked.Add(GoToBoard);
    }

    private void GoToBoard()
    {
        // Stops further taps during the closing; nextWindow has to be set before CloseBtnEvent
        // runs.
        Touchable = false;
        nextWindow = IsOverBoard ? null : new ZQHDDiceWindow(hdData);
        CloseBtnEvent();
    }
}
