namespace Game.State;

/// <summary>Saves what the player has picked from buckets.</summary>
partial class EducationData
{
    public BucketDataRoot bucketDataRoot => BucketDataHandler.Instance.dataRoot;

    public void setBucketReward(BucketData bucket, string key, SimpleRewardListConfig con)
    {
        bucket.setReward(key, con);
        saveBucket();
    }

    public void saveBucket() => addCacheData("bucket");
}
