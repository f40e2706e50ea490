/*
 * Follows the ids of the chapter tables from stage to wave, group, timeline, foe, shape, team and
 * point, then makes two checks that a link cannot express. The first reads the written tables and
 * sets timelines with a team against foes whose move disables their attack. The second asks the
 * loaded chapter config for its difficulty, because the rates at a stage are computed there, and
 * leaves the search to WhereItGetsEasier.
 */
using Game.Battle;

namespace Bake.Checks;

/// <summary>Stages lead to waves, waves to foes and their places, and the road gets harder for ever.</summary>
internal sealed class ChapterRules : ContentRules
{
    protected override void Check()
    {
        Link("chapter.config.*.stage.*.id", "chapter.wave");
        Link("chapter.wave.*.group.*", "chapter.group");
        Link("chapter.group.*.timeline.*.*", "chapter.timeline");
        Link("chapter.timeline.*.foe.*", "foe.config");
        Link("chapter.timeline.*.shape", "chapter.shape");
        Link("chapter.timeline.*.team", "chapter.team");
        Link("chapter.shape.*.point.*.*", "chapter.point");
        Classes<ChapterTeamObject>("chapter.team.*.className");

        // The presence of the key decides, not what it holds. The set keeps row names, which are
        // text, so the foe numbers below are formatted before they are looked up.
        var peaceful = Tables.Rows("foe.config").Where(row => row.At["move"]?["disableAttack"] != null).Select(row => row.Name).ToHashSet();
        foreach (var timeline in Tables.At("chapter.timeline.*").Where(timeline => timeline["team"] != null))
        {
            if (timeline["foe"]?.Items.Any(foe => peaceful.Contains($"{foe.AsDouble()}")) == true)
                Refuse(timeline, "one of its foes never attacks, and would take the others' turn: it needs a timeline without a team");
        }

        if (ChapterDataHandler.Instance.configRoot?.configs.Values.FirstOrDefault() is { } road && WhereItGetsEasier(road) is { } stage)
            Refuse(Tables.At("chapter.difficulty")[0], $"the chief of stage {stage} is weaker than the one a hundred stages before");
    }

    private static int? WhereItGetsEasier(ChapterConfig road)
    {
        var last = road.difficulty.LastOrDefault()?.startWave ?? 0;
        // Starts at 200 so that there is a stage 100 to compare with, and runs 200 past the start
        // of the last band to cover growth inside it. With a last band from 1000, the final pair
        // is 1100 and 1200.
        for (var stage = 200; stage <= last + 200; stage += 100)
        {
            var (before, now) = (road.getMainDifficultyConfig(stage - 100), road.getMainDifficultyConfig(stage));
            if (now.healthRate < before.healthRate || now.attackRate < before.attackRate)
                return stage;
        }

        return null;
    }
}
