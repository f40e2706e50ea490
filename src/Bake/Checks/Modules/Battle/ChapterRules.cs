using Game.Battle;

namespace Bake.Checks;

/// <summary>Stages lead to waves, waves to foes and their places.</summary>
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
    }
}
