using Engine;
using Game.Meta;

namespace Bake.Checks;

/// <summary>Rewards and tasks in all modules. The game would leave out an unknown reward, and never count an unknown task.</summary>
internal sealed class RewardRules : ContentRules
{
    protected override void Check()
    {
        if (!Tables.AreWhole)
            return;

        foreach (var (key, at) in Tables.Everything)
        {
            if (key == "reward")
                CheckRewards(at);
            else if (key == "halfCostTaskType")
                CheckTaskType(at);
            else if (at["desc"] is { IsText: true } text && text.AsText().Contains("[count]") && at["type"] is { IsText: true } type)
                CheckTaskType(type);
        }
    }

    /// <summary>Either {"gold": 100, "gem": 5} or a list of such tables. Some events have tables of another kind under this key.</summary>
    private void CheckRewards(PlacedJson rewards)
    {
        var tables = (rewards.IsList ? rewards.Items : [rewards]).Where(table =>
            table["weight"] == null && table.Fields.TrueForAll(field => field.Value.IsNumber));
        foreach (var (key, at) in tables.SelectMany(table => table.Fields))
        {
            if (RewardKey.Read(key).Type == SimpleRewardType.None)
                Refuse(at, $"there is no reward '{key}'. A resource needs its id in {nameof(Resource)}, and rows in object/resources.json and resource.json");
        }
    }

    /// <summary>Task types are written in capitals; other things with a "type" and such a text are not.</summary>
    private void CheckTaskType(PlacedJson type)
    {
        if (char.IsUpper(type.AsText()[0]) && !TaskType.Types.ContainsKey(type.AsText()))
            Refuse(type, $"there is no task type '{type.AsText()}' in {nameof(TaskType)}");
    }
}
