using Engine;
using Game.Meta;

namespace Bake.Checks;

/// <summary>
/// Rewards, prices and tasks in all modules. The game would leave out an unknown reward, ask nothing for an unknown price, and never count an
/// unknown task.
/// </summary>
internal sealed class RewardRules : ContentRules
{
    /// <summary>The tables in which the things of a <see cref="SimpleRewardType"/> stand.</summary>
    private static readonly Dictionary<int, string> TableOf = new()
    {
        [SimpleRewardType.Equipment] = "equipment.config",
        [SimpleRewardType.EquipmentTryUse] = "equipment.config",
        [SimpleRewardType.EquipmentChip] = "equipment.config",
        [SimpleRewardType.Book] = "book.config",
        [SimpleRewardType.Vanity] = "vanity.config",
        [SimpleRewardType.RandomVanity] = "randomVanity.config",
        [SimpleRewardType.Prop] = "prop.config",
        [SimpleRewardType.Bucket] = "bucket.config",
        [SimpleRewardType.Avatar] = "player.avatar",
        [SimpleRewardType.LuckyBox] = "luckyBox.config",
        [SimpleRewardType.Title] = "player.title",
        [SimpleRewardType.RankTitle] = "player.title",
    };

    /// <summary>Where a channel's rewards stand, unless its module is called like it.</summary>
    private static readonly Dictionary<string, string[]> GivenIn = new()
    {
        ["sgw"] = ["stageReward"],
        ["ptl"] = ["rank"],
        ["thd"] = ["trialHD.config.1", "trialHDRank.config.1"],
        ["thd2"] = ["trialHD.config.2", "trialHDRank.config.2"],
        ["chd"] = ["chestHD"],
        ["trhd"] = ["treeHD"],
        ["cihd"] = ["circleHD"],
        ["wyhd"] = ["WYHD"],
        ["summerhd"] = ["summerHD.exchange"],
        ["summerhdpack"] = ["summerHD.pack"],
        ["xmwc"] = ["xmwc.configs.*.exchange"],
        ["xmwcpack"] = ["xmwc.configs.*.pack"],
        ["ylxx"] = ["ylxx.configs.*.exchange"],
        ["ylxxpack"] = ["ylxx.configs.*.pack"],
    };

    private Dictionary<string, HashSet<string>> idsOf = [];

    /// <summary>The keys of everything that has a title and an icon.</summary>
    private HashSet<string> described = [];

    protected override void Check()
    {
        if (!Tables.AreWhole)
            return;

        idsOf = TableOf.Values.Distinct().ToDictionary(table => table, table => Tables.Rows(table).Select(row => row.Name).ToHashSet());
        described = [.. Tables.Named("object.config.*.key").Select(static row => row.Name)];

        foreach (var (key, at) in Tables.Everything)
        {
            if (key is "reward" or "cost")
                CheckRewards(at);
            else if (key == "halfCostTaskType")
                CheckTaskType(at);
            else if (at["desc"] is { IsText: true } text && text.AsText().Contains("[count]") && at["type"] is { IsText: true } type)
                CheckTaskType(type);
        }

        FindUnkeptPromises();
    }

    /// <summary>A portrait, title or costume with a channel names its source on the player's card. That source must give it.</summary>
    private void FindUnkeptPromises()
    {
        foreach (var table in new[] { "player.avatar", "player.title", "vanity.config" })
        {
            foreach (var (id, row) in Tables.Rows(table))
            {
                if (row["channel"]?.AsText() is { } channel && row["gemCost"] == null && !Gives(channel, table, id))
                    Refuse(row, $"'{channel}' doesn't give '{id}' of {table}, though this row says so");
            }
        }
    }

    private bool Gives(string channel, string table, string id)
    {
        var places = GivenIn.GetValueOrDefault(channel)
            ?? [channel.StartsWith("hd", StringComparison.Ordinal) ? $"hd.config.{channel[2..]}" : channel];
        return places.SelectMany(Tables.At).SelectMany(WrittenTables.Below).Any(entry =>
            entry.At.IsNumber && RewardKey.IsWellFormed(entry.Name) && RewardKey.Read(entry.Name) is var (type, given)
                && TableOf.GetValueOrDefault(type) == table && $"{given}" == id
            || table == "vanity.config" && entry.At.IsText && entry.At.AsText() == "encore"); // it sells all costumes of its channel
    }

    /// <summary>Either {"gold": 100, "gem": 5} or a list of such tables. Some modules have tables of another kind under these keys.</summary>
    private void CheckRewards(PlacedJson rewards)
    {
        var tables = (rewards.IsList ? rewards.Items : [rewards]).Where(table =>
            table["weight"] == null && table["base"] == null && table.Fields.TrueForAll(field => field.Value.IsNumber));
        foreach (var (key, at) in tables.SelectMany(table => table.Fields))
        {
            var (type, id) = RewardKey.Read(key);
            if (TableOf.TryGetValue(type, out var table) && !idsOf[table].Contains($"{id}"))
                Refuse(at, $"there is no '{id}' in {table}");
            if (type == SimpleRewardType.Resource && !described.Contains(key))
                Refuse(at, $"'{key}' has no title and icon: give it a row in object/resources.json");
            if (type == SimpleRewardType.None)
                Refuse(at, $"'{key}' is nothing that the game can give or take. docs/growth/rewards.md tells how to add a resource or another kind");
        }
    }

    /// <summary>Task types are written in capitals; other things with a "type" and such a text are not.</summary>
    private void CheckTaskType(PlacedJson type)
    {
        if (char.IsUpper(type.AsText()[0]) && !TaskType.Types.ContainsKey(type.AsText()))
            Refuse(type, $"there is no task type '{type.AsText()}' in {nameof(TaskType)}");
    }
}
