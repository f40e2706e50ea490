namespace Bake.Checks;

/// <summary>What buckets look like and offer.</summary>
internal sealed class BucketRules : ContentRules
{
    protected override void Check()
    {
        Link("bucket.config.*.category", "bucket.category");
        Need("bucket.config.*.name", "bucket.config.*.pool");
    }
}
