using ZQHDUI;

namespace Game.Events;

/// <summary>The ways to earn the night market's dice: a tea break, and tasks.</summary>
public sealed class ZQHDTaskWindow(HDData hdData) : HDCommonWindow(hdData)
{
    protected override EventPage MakePage(string module)
    {
        var page = TaskPage();
        page.Above.Add(EventRow.Of<ZQHDAdsCellNode>(ZQHDAdsCellNode.URL, cell => cell.reload(educationNode, hdData)));
        return page;
    }
}
