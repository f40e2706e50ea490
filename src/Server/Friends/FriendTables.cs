using System.Text;
using System.Text.Json;
using Game.Meta;
using Game.Modes;
using Game.Social;

namespace Server;

/// <summary>The limits of gifts, raids and ruins from the configuration. Shared by all calls, so it must not be changed.</summary>
public sealed class FriendTables
{
    private const int LongestContent = 1024;

    /// <summary>Tolerance for the single precision of the game.</summary>
    private const double Rounding = 1.001;

    private readonly HashSet<int> giftable = [];
    private readonly HashSet<int> parts = [];

    /// <summary>Base reward of the tour by the id of a house.</summary>
    private readonly Dictionary<int, double> baseLoot = [];

    private readonly double highestRate;

    /// <summary>An instance that allows nothing.</summary>
    public FriendTables() { }

    public FriendTables(TourConfigRoot tour, HouseConfigRoot houses, StickerConfigRoot stickers)
    {
        giftable = [.. stickers.configList.Where(sticker => !sticker.isGold).Select(sticker => sticker.id)];
        parts = [.. houses.upgrade.part.Keys];
        if (tour.reward.GetValueOrDefault(TourConfigRoot.BaseRewardId) is not { } basic)
            return;

        var loot = basic.reward.FirstOrDefault()?.count ?? 0;
        foreach (var house in houses.configList.OrderBy(house => house.id))
            baseLoot[house.id] = loot *= Highest(basic.getHouseReward(house.id));

        var raids = from kind in tour.reward.Values
                    where kind.rob != null
                    select kind.rob!.getMaxRobRateConfig()!.rate * kind.house.Select(Highest).DefaultIfEmpty(1).Max();
        highestRate = raids.DefaultIfEmpty().Max() * tour.getDiceMaxRate(int.MaxValue);

        static float Highest(TourHouseRewardConfig? tier) =>
            tier?.rate.Concat(tier.rates.SelectMany(one => one.rate)).DefaultIfEmpty(1).Max() ?? 1;
    }

    /// <returns>The content reduced to the known keys; null if the game can't have sent it.</returns>
    internal string? Checked(int type, string text)
    {
        var content = new Content(text);
        var (rate, count) = (content.Number("rate"), content.Number("cnt"));
        return type switch
        {
            FriendMsg.GiveSticker when content.Whole("sid") is { } sid && giftable.Contains(sid) && count == 1 =>
                JsonSerializer.Serialize(new { sid, cnt = 1 }),
            FriendMsg.Rob when content.Whole("hl") is { } hl && baseLoot.TryGetValue(hl, out var loot)
                && rate <= highestRate * Rounding && count <= Math.Ceiling(loot * rate.Value * Rounding) =>
                JsonSerializer.Serialize(new { rate, cnt = count, hl }),
            FriendMsg.Ruin when content.Whole("partId") is { } partId && parts.Contains(partId) && content.Whole("level") == 1 =>
                JsonSerializer.Serialize(new { partId, level = 1, succ = content.Flag("succ") }),
            _ => null,
        };
    }

    /// <summary>Adds the result of a visit that the victim reports. The rest of the message stays.</summary>
    internal static string Completed(FriendMsgModel visit, string reply)
    {
        var (content, told) = (JsonSerializer.Deserialize<Dictionary<string, object>>(visit.MsgContent)!, new Content(reply));
        if (visit.MsgType == FriendMsg.Rob)
            content["otherCnt"] = told.Number("otherCnt") ?? 0;
        else
            content["succ"] = told.Flag("succ");
        return JsonSerializer.Serialize(content);
    }

    /// <summary>A JSON object from a caller. If it is too long or no object, it has no keys.</summary>
    private sealed class Content(string text)
    {
        private readonly Dictionary<string, JsonElement> values = Parse(text);

        /// <returns>Null unless the number is finite and not negative.</returns>
        public double? Number(string key) => values.GetValueOrDefault(key) is { ValueKind: JsonValueKind.Number } value
            && value.TryGetDouble(out var number) && double.IsFinite(number) && number >= 0
                ? number
                : null;

        public int? Whole(string key) =>
            Number(key) is <= int.MaxValue and { } number && double.IsInteger(number) ? (int)number : null;

        public bool Flag(string key) => values.GetValueOrDefault(key).ValueKind == JsonValueKind.True;

        private static Dictionary<string, JsonElement> Parse(string text)
        {
            try
            {
                return Encoding.UTF8.GetByteCount(text) > LongestContent
                    ? []
                    : JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(text) ?? [];
            }
            catch (JsonException)
            {
                return [];
            }
        }
    }
}
