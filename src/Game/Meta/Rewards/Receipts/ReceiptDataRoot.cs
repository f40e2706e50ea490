namespace Game.Meta;

/// <summary>
/// The open receipts, oldest first. What the player has not been told of is saved as {"untold": [{"gold": 500}, {"equipment2600": 1}]}, so
/// that he hears of it after a restart.
/// </summary>
public sealed class ReceiptDataRoot : UnitSimpleData<ReceiptConfig>
{
    private const string Untold = "untold";

    /// <summary>Merged amounts may be off by what adding them has rounded.</summary>
    private const double Rounding = 1e-9;

    private List<Receipt> receipts = null!;

    public IReadOnlyList<Receipt> Open => receipts;

    public override void initialize()
    {
        base.initialize();
        receipts = [];
    }

    public void Add(Receipt receipt) => receipts.Add(receipt);

    /// <summary>
    /// Settles the very entry that was given. Otherwise the page shows a merged or new one: that settles the newest receipts of its kind, as
    /// many as its amount covers.
    /// </summary>
    /// <returns>Whether anything was open.</returns>
    public bool Redeem(SimpleRewardConfig shown)
    {
        var untold = receipts.FindAll(one =>
            !one.IsTold && one.Reward.rewardType == shown.rewardType && one.Reward.rewardId == shown.rewardId);
        if (untold.Count == 0)
            return false;

        if (untold.Find(one => one.Reward == shown) is { } given)
        {
            given.IsTold = true;
        }
        else
        {
            untold[^1].IsTold = true;
            var rest = shown.count - untold[^1].Reward.count;
            for (var i = untold.Count - 2; i >= 0 && untold[i].Reward.count <= rest + shown.count * Rounding; i--)
            {
                untold[i].IsTold = true;
                rest -= untold[i].Reward.count;
            }
        }

        DropSettled();
        return true;
    }

    /// <summary>Called when the hidden amounts of a resource are on its counter.</summary>
    public void Counted(int resource)
    {
        foreach (var one in receipts)
            one.IsHidden &= one.Reward.rewardId != resource;
        DropSettled();
    }

    /// <summary>Takes out the receipts that have waited for so many seconds of free screen.</summary>
    public List<Receipt> TakeOverdue(int patience)
    {
        var overdue = receipts.FindAll(one => one.Waited >= patience);
        receipts.RemoveAll(one => one.Waited >= patience);
        return overdue;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setList(Untold, receipts.FindAll(static one => !one.IsTold).ConvertAll(static one => one.Reward.toCacheData())
            .FindAll(static saved => saved.Key != "").ConvertAll<object?>(static saved => new Dictionary<string, object?> { [saved.Key] = saved.Count }));
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        var untold = new SimpleRewardListConfig(saved.listValue(Untold));
        receipts.AddRange(untold.Where(static one => one.rewardType != SimpleRewardType.None).Select(static one => new Receipt(one)));
    }

    private void DropSettled() => receipts.RemoveAll(static one => one is { IsTold: true, IsHidden: false });
}
