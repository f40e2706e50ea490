namespace Game.Meta;

/// <summary>Rewards of which the player chooses one.</summary>
public sealed class BucketDataHandler : SimpleDataHandler<BucketConfigRoot, BucketDataRoot, BucketDataHandler>
{
    public override string module => "bucket";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: buckets
public sealed class BucketConfigRoot : NSConfigObject;

public sealed class BucketDataRoot : UnitSimpleData<BucketConfigRoot>;
