namespace Game.Events;

/// <summary>A <see cref="DayTable{TConfig}"/>, whatever its configuration.</summary>
public interface IDayTable : ITrackOwner
{
    event Action? addSignInDayAction;

    /// <summary>The day up to which rows are open; 0 before the first.</summary>
    int signInDay { get; }

    /// <summary>The type of the store's product that opens a track.</summary>
    string ProductTypeOf(RewardTrack track);

    /// <summary>The rewards that buying the track gives at once.</summary>
    SimpleRewardListConfig BonusOf(RewardTrack track);
}

/// <summary>A ladder with a row for each day on which the player came, two of whose tracks may be bought.</summary>
public abstract partial class DayTable<TConfig> : TrackTable<TConfig, TrackRow>, IDayTable where TConfig : TrackTableConfig
{
    private readonly OtherSeasons runs = new();

    protected DayTable()
    {
        timeObject.startEvent += startEvent;
        RowChanged += TellRewardChange;
    }

    public event Action? anyRewardStateChangeEvent, addSignInDayAction;

    [Saved("d")] public int signInDay { get; private set; }

    /// <summary>Whether days are counted.</summary>
    [Saved("iu")] public bool isUnlock { get; protected set; }

    [Saved("p")] public bool paid { get; private set; }

    [Saved("p2")] public bool paid2 { get; private set; }

    [Saved("tt")] public UpdateTimeObject timeObject { get; } = new() { name = typeof(TConfig).Name };

    public abstract string module { get; }

    public abstract RewardChannel rewardChannel { get; }

    public virtual bool TakesClaims => true;

    public IReadOnlyList<ITrackRow> Rows => rewardList;

    public int TrackCount => rewardList.Exists(static row => row.config.paid2.count > 0) ? 3 : 2;

    /// <summary>The time window of the event's runs.</summary>
    protected abstract OpenData? Window { get; }

    /// <summary>The number of the day that begins now.</summary>
    protected virtual int NextDay => signInDay + 1;

    public abstract string ProductTypeOf(RewardTrack track);

    public SimpleRewardListConfig BonusOf(RewardTrack track) => config.BonusOf(track);

    /// <summary>Each day that is left of the run can open one more row.</summary>
    public bool CanReach(ITrackRow row)
    {
        if (row.unlock || Window is not { isOpen: true, endTime: var end })
            return true;

        var nextDay = Math.Max(timeObject.targetTime, NTPManager.Instance.time);
        return row.id <= signInDay + 1 + (DateOf(end - 1) - DateOf(nextDay)).Days; // a run ends in the first second of a day

        static DateTime DateOf(int time) => DataTimeConvert.toLocalDateTime(time).Date;
    }

    public bool HasBought(RewardTrack track) => track == RewardTrack.Paid2 ? paid2 : paid;

    public void Buy(RewardTrack track)
    {
        paid |= track == RewardTrack.Paid;
        paid2 |= track == RewardTrack.Paid2;
        TellRewardChange();
    }

    /// <summary>Follows its window into another run: today becomes the first day, and no track is bought. A run that comes back goes on as it was.</summary>
    public override void reset()
    {
        if (!runs.GoTo(this, Window?.beginTime ?? 0))
        {
            base.reset();
            (signInDay, paid, paid2) = (0, false, false);
            timeObject.stop();
        }

        TellRewardChange();
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        base.Load(saved);
        runs.Load(this, saved, presentBegin: 0);
    }

    private void TellRewardChange() => anyRewardStateChangeEvent?.Invoke();

    private void startEvent()
    {
        timeObject.start(invoke: false); // a first start counts from 1970, and would keep that year's offset
        signInDay = NextDay;
        Reach(signInDay);
        addSignInDayAction?.Invoke();
    }
}
