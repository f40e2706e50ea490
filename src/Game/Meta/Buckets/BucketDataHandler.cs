namespace Game.Meta;

/// <summary>Rewards that the player picks himself.</summary>
public sealed class BucketDataHandler : SimpleDataHandler<BucketConfigRoot, BucketDataRoot, BucketDataHandler>
{
    public override string module => "bucket";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
