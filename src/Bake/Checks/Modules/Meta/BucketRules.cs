/*
 * Checks that a bucket's category is a row of bucket.category and that its name and pool are
 * written.
 */
namespace Bake.Checks;

/// <summary>Looks and contents of buckets.</summary>
internal sealed class BucketRules : ContentRules
{
    protected override void Check()
    {
        Link("bucket.config.*.category", "bucket.category");
        Need("bucket.config.*.name", "bucket.config.*.pool");
    }
}
