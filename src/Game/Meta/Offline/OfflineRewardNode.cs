/*
 * Lets the player leaf through the segments and shows the hourly rates of the one in the middle.
 * BrowseSegments fills the strip and wires cells, arrows, touch and scrolling. Most of these end
 * in Settle, which stores the index through ShowRates and moves the strip there. While the strip
 * is held, FollowStrip takes the index from the scroll position instead, and LetGo then snaps to
 * it.
 */
using EducationUI;

namespace OfflineUI;

/// <summary>A scrolling strip of segments, with the gains per hour of the segment in its middle.</summary>
public partial class OfflineRewardNode
{
    private const float SmallestCell = 0.7f;

    private List<OfflineSegConfig> segments = [];
    private int currentSegIndex;
    private bool inTouch;

    private ScrollPane Strip => segList.Scroll!;

    /// <summary>Three cells are visible and the first is empty, so segment n is in the middle after n cells.</summary>
    private float CellWidth => segList.Width / 3;

    private int SegmentInTheMiddle => (int)MathF.Round(Strip.PosX / CellWidth);

    public void BrowseSegments(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        var hub = educationNode.mainData;
        segments = hub.offlineData.config.configList;
        List<OfflineSegConfig?> cells = [null, .. segments, null];
        segList.Fill(cells, (OfflineSegCellNode cell, OfflineSegConfig? segment, int place) =>
        {
            cell.reload(educationNode, segment);
            cell.Scope.On(cell.Clicked, () => Settle(place - 1));
        });
        segList.LayoutNow();

        Scope.On(segLeftArrow.Clicked, () => Settle(currentSegIndex - 1));
        Scope.On(segRightArrow.Clicked, () => Settle(currentSegIndex + 1));
        Scope.On(segList.TouchBegan, () => inTouch = true);
        Scope.On(UIRoot.Instance.TouchEnded, LetGo);
        Scope.On(Strip.Scrolled, FollowStrip);
        Scope.On(Strip.ScrollEnded, () => Settle(SegmentInTheMiddle));
        // IndexOf gives -1 for a player before the first segment; ShowRates ignores that, and the
        // index stays as it was.
        Settle(segments.IndexOf(hub.OfflineSegment), glide: false);
        FollowStrip();
    }

    private void LetGo()
    {
        if (inTouch)
            Settle(currentSegIndex);
    }

    private void Settle(int index, bool glide = true)
    {
        // Cleared before the strip moves, or FollowStrip would change the index during the glide.
        inTouch = false;
        ShowRates(index);
        // Within one unit counts as arrived, so the end of a glide does not start another.
        if (Math.Abs(Strip.PosX - currentSegIndex * CellWidth) > 1)
            Strip.SetPos(currentSegIndex * CellWidth, 0, glide);
    }

    private void FollowStrip()
    {
        for (var place = 0; place < segList.ItemCount; place++)
        {
            // The middle cell has scale 1, one half a cell away 0.85, and from one cell on 0.7.
            var cellsAway = Math.Abs(place - 1 - Strip.PosX / CellWidth);
            var cell = (OfflineSegCellNode)segList.GetItem(place)!;
            cell.node.Scale = new Vector2(float.Lerp(1, SmallestCell, Math.Min(1, cellsAway)));
        }

        if (inTouch && SegmentInTheMiddle != currentSegIndex)
            ShowRates(SegmentInTheMiddle);
    }

    private void ShowRates(int index)
    {
        // An index outside the list changes nothing, so Settle brings the strip back to the last
        // valid segment.
        if (segments.ElementAtOrDefault(index) is not { } segment)
            return;

        currentSegIndex = index;
        List<SimpleRewardConfig> rates = [.. segment.rewardRate, new(SimpleRewardType.WeaponExp, 0, segment.weaponExpRate)];
        rewardRateList.Fill(rates, static (OfflineRewardRateNode row, SimpleRewardConfig rate) => row.reload(rate));
        (segLeftArrow.Greyed, segRightArrow.Greyed) = (index == 0, index == segments.Count - 1);
    }
}
