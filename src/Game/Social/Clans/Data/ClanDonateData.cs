using Messages;

namespace Game.Social;

/// <summary>A request for chips by the player.</summary>
public sealed record ClanAddDonateData(long donateId, int equipmentId, int time, int expiredTime, int clanId)
{
    /// <summary>The number of chips that he has received for it.</summary>
    public int count { get; set; }
}

/// <summary>The player's gifts to another member's request.</summary>
public sealed record ClanUpdateDonateData(long donateId, int expiredTime)
{
    public int count { get; set; }
}

/// <summary>The player's requests for chips, and his gifts.</summary>
public sealed partial class ClanDonateData : UnitSimpleData<ClanDonateConfig>
{
    private const int GiftKeptSeconds = 2 * 24 * 3600;

    /// <summary>The player's requests by id.</summary>
    public Dictionary<long, ClanAddDonateData> addDatas { get; private set; } = [];

    /// <summary>The player's gifts by the id of the request.</summary>
    public Dictionary<long, ClanUpdateDonateData> updateDatas { get; private set; } = [];

    /// <summary>The request to which he is giving a chip, until the server has answered; 0 for none. The asker may have it already.</summary>
    [Saved("gd")] public long GivingTo { get; set; }

    /// <summary>The kind of equipment of that chip.</summary>
    [Saved("ge")] public int GivingChip { get; set; }

    /// <summary>The end of his running request, in server seconds.</summary>
    [Saved("dt")] public int donateTime { get; private set; }

    /// <summary>Number of his gifts today.</summary>
    [Saved("dc")] public int donateCount { get; set; }

    /// <summary>Whether he may request chips.</summary>
    public bool canDonate => donateTime == 0;

    /// <summary>Chips that have come before the answer to the request are still to be received.</summary>
    public void addDonate(ClanDonateModel model)
    {
        addDatas.TryAdd(model.DonateId, new(model.DonateId, model.EquipmentId, model.Time, model.ExpiredTime, model.ClanId));
        donateTime = model.EndTime;
    }

    public void addUpdateDonate(long donateId, int cnt = 1)
    {
        updateDatas.TryAdd(donateId, new(donateId, NTPManager.Instance.time + GiftKeptSeconds));
        updateDatas[donateId].count += cnt;
    }

    public bool updateByNtpTime(int ntpTime)
    {
        var changed = donateTime > 0 && ntpTime >= donateTime;
        if (changed)
            donateTime = 0;
        foreach (var (id, request) in addDatas)
            changed |= request.expiredTime < ntpTime && addDatas.Remove(id);
        foreach (var (id, gift) in updateDatas)
            changed |= gift.expiredTime < ntpTime && updateDatas.Remove(id);
        return changed;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["rs"] = addDatas.Values.Select(static object? (request) => new Dictionary<string, object?>
        {
            ["dId"] = request.donateId,
            ["c"] = request.count,
            ["e"] = request.equipmentId,
            ["t"] = request.time,
            ["et"] = request.expiredTime,
            ["cId"] = request.clanId,
        }).ToList();
        cacheData["us"] = updateDatas.Values.Select(static object? (gift) =>
            new Dictionary<string, object?> { ["dId"] = gift.donateId, ["c"] = gift.count, ["et"] = gift.expiredTime }).ToList();
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        (addDatas, updateDatas) = ([], []);
        foreach (var saved in parameters.dictListValue("rs"))
        {
            var id = saved.longValue("dId");
            addDatas[id] = new(id, saved.intValue("e"), saved.intValue("t"), saved.intValue("et"), saved.intValue("cId"))
            {
                count = saved.intValue("c"),
            };
        }

        foreach (var saved in parameters.dictListValue("us"))
        {
            var id = saved.longValue("dId");
            updateDatas[id] = new(id, saved.intValue("et")) { count = saved.intValue("c") };
        }
    }
}
