namespace Game.Guide;

/// <summary>Marks all guides as done for sample players.</summary>
public sealed class GuideSample : SampleShare
{
    protected override SampleTurn Turn => SampleTurn.Progress;

    public override void Grow(SamplePlayer player, EducationData hub) =>
        hub.guideDataRoot.dataList.ForEach(guide => hub.completeGuide(guide.id));
}
