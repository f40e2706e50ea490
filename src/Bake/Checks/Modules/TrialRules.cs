using Game.Battle;
using Game.Modes;

namespace Bake.Checks;

/// <summary>Each trial has tables of its own, in which levels lead to waves and waves to foes.</summary>
internal sealed class TrialRules : ContentRules
{
    private static readonly string[] Modules =
        [.. Enumerable.Range(1, 28).Concat([100, 101, 200, 201]).Select(number => $"trial{number}")];

    private static readonly HashSet<string?> Types = [.. typeof(TrialType).GetFields().Select(type => type.GetValue(null) as string)];

    protected override void Check()
    {
        foreach (var trial in Modules)
        {
            Link($"{trial}.energy", "energy.config");
            Link($"{trial}.open", "open.config");
            Link($"{trial}.config.*.stage.*.id", $"{trial}.wave");
            Link($"{trial}.wave.*.group.*", $"{trial}.group");
            Link($"{trial}.group.*.timeline.*.*", $"{trial}.timeline");
            Link($"{trial}.timeline.*.foe.*", "foe.config");
            Link($"{trial}.timeline.*.shape", $"{trial}.shape");
            Link($"{trial}.timeline.*.team", $"{trial}.team");
            Link($"{trial}.shape.*.point.*.*", $"{trial}.point");
            Classes<ChapterTeamObject>($"{trial}.team.*.className");
            foreach (var (type, at) in Tables.Named($"{trial}.config.*.trialType").Where(found => !Types.Contains(found.Name)))
                Refuse(at, $"'{type}' is no {nameof(TrialType)}");
        }
    }
}
