namespace Game.Meta;

/// <summary>The player chooses so many things of several.</summary>
// TODO: buckets
public sealed class BucketWindow(int bucketId, int count, Action<SimpleRewardListConfig> confirm, Action cancel) : WindowWithoutLayout
{
    public int bucketId { get; } = bucketId;

    public int count { get; } = count;

    public void Choose(SimpleRewardListConfig chosen)
    {
        HideImmediately();
        confirm(chosen);
    }

    protected override void Answer() => cancel();
}
