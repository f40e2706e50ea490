namespace Game.Events;

/// <summary>
/// One round on the path: the player takes its stops one after another, for a ticket each. A gift ends the round, gives the
/// prizes of the stops before it as well, and deals new prizes.
/// </summary>
/// <param name="claimCountKey">The key of <see cref="ClaimCount"/> in the save.</param>
/// <param name="stopsKey">The key of the stops in the save.</param>
public abstract class FlowerTreeData(string claimCountKey, string stopsKey) : UnitSimpleData<FlowerTreeConfig>
{
    private bool _redPointStatus;

    /// <summary>New prizes have been dealt.</summary>
    public event Action? updateTreeEvent;

    /// <summary>The player has moved on, or stands at the start of a new round.</summary>
    public event Action? updateStatusEvent;

    /// <summary>The path's badge may have changed.</summary>
    public event Action? redPointStatusChangeAction;

    /// <summary>The number of the round, from 1; 0 until the event first starts.</summary>
    public int treeRound { get; private set; }

    /// <summary>The number of stops taken in this round.</summary>
    public int ClaimCount { get; private set; }

    public Dictionary<int, FlowerPoolData> rewardPools { get; private set; } = null!;

    public List<FlowerNodeData> Stops { get; private set; } = null!;

    public List<FlowerNodeData> exitGiftNodes { get; private set; } = null!;

    /// <summary>Whether the path is on the screen. Then its badge can go out, but not light up.</summary>
    public bool IsWatched { get; set; }

    public bool HasStopsLeft => ClaimCount < Stops.Count;

    /// <summary>Whether there are tickets for the path that the player has not seen yet.</summary>
    public bool redPointStatus
    {
        get => _redPointStatus;
        set
        {
            if (value == _redPointStatus || value && IsWatched)
                return;

            _redPointStatus = value;
            if (value)
                CheckBadge();
        }
    }

    private IEnumerable<FlowerNodeData> AllNodes => Stops.Concat(exitGiftNodes);

    public override void initialize()
    {
        base.initialize();
        (rewardPools, Stops, exitGiftNodes) = ([], [], []);
    }

    public void CheckBadge() => redPointStatusChangeAction?.Invoke();

    /// <summary>The number of steps from the player to the node, which is also its price in tickets.</summary>
    public int nodeDistance(FlowerNodeData node) => node.config.location - ClaimCount;

    public FlowerNodeState checkNodeState(FlowerNodeData node) => (node.config.isExitGift, nodeDistance(node)) switch
    {
        (true, >= 0) or (false, 1) => FlowerNodeState.Interactable,
        (false, < 1) => FlowerNodeState.Claimed,
        _ => FlowerNodeState.Locked,
    };

    /// <summary>Moves the player on by a number of stops. The caller has checked that there are as many.</summary>
    /// <returns>The prizes of these stops.</returns>
    public SimpleRewardListConfig ClaimStops(int count)
    {
        SimpleRewardListConfig prizes = [.. Stops.Skip(ClaimCount).Take(count).SelectMany(static stop => stop.runtimeAssignedRewards)];
        ClaimCount += count;
        updateStatusEvent?.Invoke();
        return prizes;
    }

    /// <param name="takenGift">
    /// The gift that ended the round. It gets a new prize like the stops; the other gifts keep theirs.
    /// </param>
    public void nextTreeRound(FlowerNodeData takenGift)
    {
        treeRound++;
        Deal(node => !node.config.isExitGift || node == takenGift);
    }

    public void reset()
    {
        foreach (var pool in rewardPools.Values)
            pool.reset();
        _redPointStatus = false;
        treeRound = 1;
        Deal(static _ => true);
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("treeRound", treeRound);
        cacheData.setInt(claimCountKey, ClaimCount);
        cacheData.setBool("redPointStatus", redPointStatus);
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        (treeRound, ClaimCount) = (saved.intValue("treeRound"), saved.intValue(claimCountKey));
        _redPointStatus = saved.boolValue("redPointStatus");
        loadListUserData(saved, stopsKey, Stops, config.Stops);
        loadListUserData(saved, "exitGiftNodes", exitGiftNodes, config.exitGiftNodes);
        loadUserDataByDict(saved, "rewardPools", rewardPools, config.rewardPools);
    }

    /// <summary>
    /// Deals new prizes. A bag with the rule "sequence" deals one prize a round to all nodes that name it, "random" one to each.
    /// </summary>
    private void Deal(Func<FlowerNodeData, bool> getsNew)
    {
        var ofThisRound = new Dictionary<int, int>();
        foreach (var (id, pool) in rewardPools.Where(static pair => pair.Value.config.isSequenceDraw))
            ofThisRound[id] = pool.draw();

        foreach (var node in AllNodes.Where(getsNew))
            node.Assign(pool => ofThisRound.TryGetValue(pool.id, out var drawn) ? drawn : rewardPools[pool.id].draw());

        ClaimCount = 0;
        updateTreeEvent?.Invoke();
        updateStatusEvent?.Invoke();
    }
}

/// <summary>The state of a node, and the page of its picture.</summary>
public enum FlowerNodeState { Claimed, Interactable, Locked }
