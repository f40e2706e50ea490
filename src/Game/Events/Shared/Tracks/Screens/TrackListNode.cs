using EducationUI;

namespace CommonUI;

/// <summary>
/// The rows of a ladder beside a road that fills with the player's progress. The list follows changes of its owner by itself.
/// </summary>
public partial class TrackListNode
{
    private const float ScrollTime = 1 / 3f;
    private const float UnlockTime = 0.6f;

    private EducationNode educationNode = null!;
    private ITrackOwner owner = null!;
    private VirtualGListObj vRewardList = null!;
    private TweenSequence? seq;
    private int levelAfterAni;
    private bool isStale;

    /// <summary>The text on a row's milestone.</summary>
    public Func<ITrackRow, string> LabelOf { get; set; } = static row => ObjectConvert.toString(row.id, "");

    /// <summary>
    /// How far the road is filled: 2.5 is midway from row 2 to row 3. If null, it is filled to the last row reached.
    /// </summary>
    public Func<float>? Progress { get; set; }

    /// <summary>Called after a row was filled, to add something to it.</summary>
    public Action<TrackRowNode, ITrackRow>? Decorate { get; set; }

    /// <summary>Rows after this number look locked, until <see cref="playLevelUpAni"/> gets to them.</summary>
    public int ShownLevel { get; set; } = int.MaxValue;

    public bool inAni => seq != null;

    private int LastReached => owner.Rows.Count(static row => row.unlock);

    public void reload(EducationNode educationNode, ITrackOwner owner)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.owner) = (educationNode, owner);
        StopAni();
        Scope.Listen(owner, it => it.anyRewardStateChangeEvent += Refresh);
        Scope.EveryFrame(_ => RefreshIfStale());
        vRewardList.numItems = 0;
        vRewardList.numItems = owner.Rows.Count(owner.CanReach);

        var firstReady = owner.Rows.TakeWhile(row => !owner.HasReady(row)).Count();
        vRewardList.scrollToCenter(Math.Min(firstReady, Math.Min(ShownLevel, LastReached) - 1), needAni: false);
    }

    /// <summary>Fills the rows in view anew, once in the next frame, however often it is called.</summary>
    public void Refresh() => isStale = true;

    public TrackRowNode? RowInView(int index) => vRewardList.getChild(index) as TrackRowNode;

    /// <summary>Scrolls from <see cref="ShownLevel"/> to the level and lights each row. A tap skips it.</summary>
    /// <param name="speed">The speed of scrolling, in units of the layout per second.</param>
    public void playLevelUpAni(int level, float speed)
    {
        seq?.Stop();
        seq = UIAction.createSequence(this);
        (levelAfterAni, jumpAniGraph.Visible) = (level, true);
        var y = vRewardList.scrollPane.PosY;
        foreach (var index in Enumerable.Range(0, Math.Min(level, owner.Rows.Count)).Skip(ShownLevel))
        {
            var next = vRewardList.getItemInfo(index)!.y;
            seq.Call(() => vRewardList.scrollToCenter(index, needAni: true))
                .Wait(Math.Abs(next - y) / speed + ScrollTime)
                .Call(() => Unlock(index))
                .Wait(UnlockTime);
            y = next;
        }

        seq.Call(StopAni);
    }

    public void SkipAni()
    {
        if (!inAni)
            return;

        StopAni();
        ShownLevel = levelAfterAni;
        Refresh();
        vRewardList.scrollToCenter(levelAfterAni, needAni: true);
    }

    protected override void OnCreated()
    {
        vRewardList = new VirtualGListObj(rewardList) { itemRenderer = (index, cell) => Fill((TrackRowNode)cell, index) };
        jumpAniGraph.Clicked.Add(SkipAni);
    }

    private void Unlock(int index)
    {
        ShownLevel = index + 1;
        Refresh();
        RowInView(index)?.ani.Play();
    }

    private void StopAni()
    {
        seq?.Stop();
        (seq, jumpAniGraph.Visible) = (null, false);
    }

    private void RefreshIfStale()
    {
        if (!isStale)
            return;

        isStale = false;
        vRewardList.numItems = owner.Rows.Count(owner.CanReach); // fewer after a day without the player
        for (var i = 0; i < vRewardList.numItems; i++)
        {
            if (RowInView(i) is { } cell)
                Fill(cell, i);
        }
    }

    private void Fill(TrackRowNode cell, int index)
    {
        var row = owner.Rows[index];
        var isReached = row.unlock && index < ShownLevel;
        cell.tracks.SelectedPage = owner.TrackCount == 3 ? "three" : "two";
        cell.isLocked.SelectedIndex = isReached ? 0 : 1;
        cell.levelLabel.Text = LabelOf(row);
        foreach (var (track, strip) in owner.Tracks().Zip([cell.freeNode, cell.paidNode, cell.paid2Node]))
            strip.reload(educationNode, owner, row, track, index < ShownLevel);

        // A milestone stands in the middle of its row, so the way to the first one is half a row long.
        var progress = ShownLevel < LastReached ? ShownLevel : Progress?.Invoke() ?? LastReached;
        var filled = progress >= owner.Rows.Count ? progress : progress < 1 ? progress / 2 : progress - 0.5f;
        cell.road.Height = cell.Height * Math.Clamp(filled - index, 0, 1);
        Decorate?.Invoke(cell, row);
    }
}
