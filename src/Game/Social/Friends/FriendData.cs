using Messages;

namespace Game.Social;

/// <summary>A sticker that the player has given away, as long as the server has not answered.</summary>
/// <param name="Content">The message's content, with the sticker's id.</param>
/// <param name="Sent">Its <see cref="CallNumber"/>.</param>
public sealed record StickerGift(string UserId, int Sticker, string Content, long Sent);

/// <summary>The server's last record of the player's friends, and his own saved data: tasks, gifts, settled visits.</summary>
public sealed partial class FriendData : UnitSimpleData<FriendConfig>, IUpdateTimeObject
{
    /// <summary>More than the number of visits that can wait on the server.</summary>
    private const int RememberedVisits = 64;

    private Dictionary<string, object?> outcomes = [];

    public FriendData() => timeObj.startEvent += startEvent;

    /// <summary>Null until the first answer; every answer replaces it.</summary>
    public FriendAllModel? model { get; set; }

    public Dictionary<int, FriendTaskData> tasks { get; } = [];
    public List<FriendTaskData> taskList { get; private set; } = [];

    /// <summary>Number of stickers given away today.</summary>
    [Saved("gc")] public int giveCount { get; private set; }

    /// <summary>
    /// Gifts that he has accepted, until the server's answer brings the sticker. They are saved, because the server offers each gift once.
    /// </summary>
    public HashSet<int> AcceptedGifts { get; private set; } = [];

    /// <summary>Gifts that are on their way. They are saved, because a friend may have one whose answer got lost.</summary>
    public List<StickerGift> GivenGifts { get; private set; } = [];

    [Saved("tt")] public UpdateTimeObject timeObj { get; } = new() { name = nameof(FriendData), type = UpdateTimeType.Day };

    public bool reachMaxGiveLimit => giveCount >= Friend.MaxGiveStickerCountByDay;

    public IReadOnlyList<FriendModel> Friends => model?.List ?? [];

    public void addGiveCount() => giveCount++;

    public void startEvent() => giveCount = 0;

    public bool updateByNtpTime(int ntpTime) => timeObj.updateByNtpTime(ntpTime);

    /// <returns>The loss by a raid or a ruin, in silver or in levels; null if it is new.</returns>
    public double? LossBy(FriendMsgModel visit) => outcomes.ContainsKey(KeyOf(visit)) ? outcomes.doubleValue(KeyOf(visit)) : null;

    /// <summary>The server repeats a visit until it has received the reply, which may get lost.</summary>
    public void Remember(FriendMsgModel visit, double loss)
    {
        if (outcomes.Count >= RememberedVisits)
            outcomes.Remove(outcomes.Keys.Min(StringComparer.Ordinal)!);
        outcomes[KeyOf(visit)] = loss;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict("settled", outcomes);
        cacheData.setList("accepted", AcceptedGifts.ToList());
        cacheData.setList("given", GivenGifts.ConvertAll(static object? (gift) => new Dictionary<string, object?>
        {
            ["u"] = gift.UserId, ["s"] = gift.Sticker, ["c"] = gift.Content, ["n"] = gift.Sent,
        }));
        return base.toCacheData();
    }

    protected override void updateValue()
    {
        base.updateValue();
        taskList = tasks.ById();
        Global.Instance.addUpdateTime(this, FriendDataHandler.Instance);
    }

    /// <summary>With the time, ids of two servers differ, and the keys are sorted by age.</summary>
    private static string KeyOf(FriendMsgModel visit) => $"{visit.Timestamp}-{visit.MsgId}";

    protected override void Load(Dictionary<string, object?>? saved)
    {
        tasks.Clear();
        loadUserDataByDict(saved, "task", tasks, config.tasks);
        outcomes = new(saved.dictionaryValue("settled") ?? []);
        AcceptedGifts = [.. saved.intListValue("accepted")];
        GivenGifts = saved.dictListValue("given").ConvertAll(static gift =>
            new StickerGift(gift.stringValue("u", ""), gift.intValue("s"), gift.stringValue("c", ""), gift.longValue("n")));
        if (saved == null)
            timeObj.start();
    }
}
