/*
 * Runs the same checks for each trial module, following its levels through waves, groups and
 * timelines down to foes, shapes and points. Nearly all targets lie in the trial's own tables, so
 * an id from another trial doesn't count. CheckChoices then covers what the player may pick during
 * a run, for the whole trial and for its levels.
 */
using Game.Battle;
using Game.Modes;

namespace Bake.Checks;

/// <summary>Each trial has tables of its own, in which levels lead to waves and waves to foes.</summary>
internal sealed class TrialRules : ContentRules
{
    /// <summary>
    /// Trials 1 to 28 and four with higher numbers. A trial that is not in this list gets none of
    /// the checks below.
    /// </summary>
    private static readonly string[] Modules =
        [.. Enumerable.Range(1, 28).Concat([100, 101, 200, 201]).Select(number => $"trial{number}")];

    /// <summary>
    /// Read by reflection from the public fields of TrialType, so a new constant there is accepted
    /// without a change here. GetValue(null) works only while those fields are static.
    /// </summary>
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
            // Choices may stand at the root of a trial or in each level, so both places are
            // checked, as trial5.buffSelect and trial5.config.*.buffSelect.
            CheckChoices(trial);
            CheckChoices(trial, ".config.*");
            Classes<ChapterTeamObject>($"{trial}.team.*.className");
            // The text must match a constant exactly, including its case.
            foreach (var (type, at) in Tables.Named($"{trial}.config.*.trialType").Where(found => !Types.Contains(found.Name)))
                Refuse(at, $"'{type}' is no {nameof(TrialType)}");
        }
    }

    /// <summary>
    /// The level is a path added to the trial's name; left empty, it means the root.
    /// </summary>
    private void CheckChoices(string trial, string level = "")
    {
        var at = trial + level;
        foreach (var techs in new[] { $"{at}.bookSelect.bookList.*", $"{at}.roguelike.select.pool.*.tech.*" })
        {
            Link($"{techs}.pools.*", "tech.pool");
            Link($"{techs}.list.*", "tech.config");
        }

        Link($"{at}.roguelike.select.pool.*.tech.*.level.*.*", "tech.config");
        Link($"{at}.roguelike.select.backup.*", "tech.config");
        Link($"{at}.roguelike.adventure.seq.*", "stageReward.chose");
        Link($"{at}.buffSelect.buffList.*", "buff.config");
        // Waves belong to the trial even when a level names them, so the target uses the trial and
        // not the longer path.
        Link($"{at}.abilitySelect.goldStage.stage.*.wave", $"{trial}.wave");
        foreach (var abilities in new[] { $"{at}.abilitySelect.abilityList.*", $"{at}.abilitySelect.commonList" })
        {
            Link($"{abilities}.list.*", "ability.config");
            Link($"{abilities}.storeList.*", "ability.config");
        }
    }
}
