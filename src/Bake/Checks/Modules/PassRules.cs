using Game.Events;

namespace Bake.Checks;

/// <summary>The battle pass and the stage passes: each has levels, and a row for every one of them.</summary>
internal sealed class PassRules : ContentRules
{
    protected override void Check()
    {
        Link("battlePass.open", "open.config");
        Need("battlePass.config.*.task", "battlePass.config.*.task.*.list");
        foreach (var module in WYBZFace.All.Select(static face => face.Module).Append("battlePass"))
        {
            Need($"{module}.cycle", $"{module}.active");
            Link($"{module}.cycle.list.*", $"{module}.config");
            var levels = Tables.At($"{module}.active.list.*").Count();
            foreach (var rows in Tables.At($"{module}.config.*.reward").Where(rows => rows.Fields.Count != levels))
                Refuse(rows, $"the pass has {levels} levels, and needs a row for each");
        }
    }
}
