namespace Game.Events;

/// <summary>The weekly gift chain, whose gifts depend on the period's theme.</summary>
public sealed class ChainedGiftHD2DataHandler
    : SimpleProtoBufDataHandler<ChainedGiftHD2ConfigRoot, ChainedGiftHD2DataRoot, ChainedGiftHD2DataHandler>
{
    public override string module => "chainedGiftHD2";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override ChainedGiftHD2ConfigRoot EmptyConfig => new();
}
