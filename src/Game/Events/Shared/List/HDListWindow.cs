using HDCommonUI;

namespace Game.Events;

/// <summary>A card for every live event: the open ones first, then the others with the time until they open.</summary>
public sealed class HDListWindow : BattleWindow<HDListMainNode, HDListNode>
{
    /// <summary>Whether the game opened the window, not the player.</summary>
    public bool CameByItself { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData, it =>
        {
            it.allHdSettingGetSuccAction += reloadView;
            it.allOpenGetSuccAction += () =>
            {
                reloadView();
                requestCall();
            };
        });
        educationData.updateHdSetting();
        reloadView();
        requestCall();

        // What the dot on the event button called him for may lie below the window's edge. From the last to the first, each scrolls as little as
        // it must: so the first is in view at the end, with as many others as fit.
        foreach (var (place, entry) in educationData.LiveEvents.Listed.Index().Reverse())
        {
            if (educationNode.redPointManager.getRedPointObj(entry.Data.redPointKey).isFree)
                viewNode.list.ScrollToItem(place);
        }
    }

    private void reloadView()
    {
        var cards = educationData.LiveEvents.Listed
            .Select(entry => EventRow.Of<HDListCellNode>(HDListCellNode.URL, cell => cell.reload(educationNode, entry)));
        EventRow.Fill(viewNode.list, [.. cards, new(HDEmptyListCellNode.URL, static _ => { })]);
    }

    private void requestCall() => Scope.Fresh(nameof(requestCall)).After(0.1f, () =>
    {
        foreach (var entry in educationData.LiveEvents.All.Where(static entry => entry.Data.isOpen))
            entry.OnListShown?.Invoke();
    });
}
