namespace Game.Meta;

/// <summary>Picking rewards from buckets.</summary>
public sealed class BucketPreview : PlayerPreview
{
    private BucketWindow window = null!;

    public BucketPreview() : base(SamplePlayer.Mid)
    {
        Open("one weapon", () => Picking(205, 1));
        Open("three pieces of gear", () => window = Picking(304, 3));
        foreach (var candidate in (int[])[0, 0, 6])
            Step($"pick number {candidate + 1}", () => Tap(window.viewNode.rewardList.GetItem(candidate)!));
    }

    private static BucketWindow Picking(int bucket, int count) => new(Hub.bucketDataRoot.getData(bucket)!, count, static _ => { }, null);
}
