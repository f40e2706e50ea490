namespace Game.Meta;

/// <summary>Loads and holds the buckets: rewards from which the player picks.</summary>
public sealed class BucketDataHandler : SimpleDataHandler<BucketConfigRoot, BucketDataRoot, BucketDataHandler>
{
    public override string module => "bucket";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
