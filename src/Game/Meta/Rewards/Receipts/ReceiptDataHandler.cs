namespace Game.Meta;

/// <summary>The module of the rewards that the player has not been told of. It has nothing to configure.</summary>
public sealed class ReceiptDataHandler : SimpleDataHandler<ReceiptConfig, ReceiptDataRoot, ReceiptDataHandler>
{
    public override string module => "receipt";

    /// <summary>Saved where the rewards are, so that neither gets lost without the other.</summary>
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class ReceiptConfig : NSConfigObject;
