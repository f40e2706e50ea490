namespace Game.Events;

/// <summary>The event's gift chain, whose packs open one after another.</summary>
public sealed class ChainedGiftHDDataHandler : SimpleDataHandler<ChainedGiftHDConfig, ChainedGiftHDData, ChainedGiftHDDataHandler>
{
    public override string module => "chainedGiftHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
