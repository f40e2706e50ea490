namespace Game.Meta;

/// <summary>Sample players have won the main stages up to theirs, and use auto-attack.</summary>
public sealed class ChapterSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Progress;

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        // Adds the stages one by one, because some things happen at one certain stage.
        for (var stage = 1; stage <= player.Stage; stage++)
            hub.chapterData!.updateParams(stage);
        hub.setNeedAutoAttack(ChapterMode.Normal, true);
        hub.saveChapterAction(ChapterMode.Normal);
    }
}
