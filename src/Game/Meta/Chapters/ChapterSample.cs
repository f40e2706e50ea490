namespace Game.Meta;

/// <summary>Sample players have walked the main line up to their stage, and let the hero fight by himself.</summary>
public sealed class ChapterSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Progress;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        // Stage by stage: some things happen at exactly one of them.
        for (var stage = 1; stage <= player.Stage; stage++)
            hub.chapterData!.updateParams(stage);
        hub.setNeedAutoAttack(ChapterMode.Normal, true);
        hub.saveChapterAction(ChapterMode.Normal);
    }
}
