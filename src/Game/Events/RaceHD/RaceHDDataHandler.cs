namespace Game.Events;

/// <summary>A race through the chapters.</summary>
public sealed class RaceHDDataHandler : SimpleProtoBufDataHandler<RaceHDConfigRoot, RaceHDDataRoot, RaceHDDataHandler>
{
    public override string module => "raceHD";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    protected override RaceHDConfigRoot EmptyConfig => new();

    protected override void OnProtobufConfigLoaded(RaceHDConfigRoot config) => config.reload();
}
