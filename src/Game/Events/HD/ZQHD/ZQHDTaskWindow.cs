using ZQHDUI;

namespace Game.Events;

/// <summary>Where the night market's dice are earned: for a tea break, and by tasks.</summary>
public sealed class ZQHDTaskWindow(HDData hdData) : HDCommonWindow(hdData)
{
    protected override EventPage MakePage(string module)
    {
        var page = TaskPage();
        page.Above.Add(EventRow.Of<ZQHDAdsCellNode>(ZQHDAdsCellNode.URL, cell => cell.reload(educationNode, hdData)));
        return page;
    }
}
