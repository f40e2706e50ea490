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

    /// <summary>A portrait, title or costume with a channel names its source on the player's card. Something must give it.</summary>
    private void FindUnkeptPromises()
    {
        var given = Tables.Everything.Where(static entry => entry.At.IsNumber && RewardKey.IsWellFormed(entry.Name))
            .Select(static entry => RewardKey.Read(entry.Name))
            .Select(static key => (TableOf.GetValueOrDefault(key.Type), $"{key.Id}")).ToHashSet();
        foreach (var table in new[] { "player.avatar", "player.title", "vanity.config" })
        {
            foreach (var (id, row) in Tables.Rows(table))
            {
                if (row["channel"] != null && row["gemCost"] == null && !given.Contains((table, id)))
                    Refuse(row, $"nothing gives '{id}' of {table}, though its channel names a source");
            }
        }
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
