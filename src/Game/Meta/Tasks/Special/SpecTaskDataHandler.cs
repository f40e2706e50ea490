namespace Game.Meta;

/// <summary>Special tasks, which players know as blessings: for some minutes battles give more gold or honour.</summary>
public sealed class SpecTaskDataHandler : SimpleDataHandler<SpecTaskConfigRoot, SpecTaskDataRoot, SpecTaskDataHandler>
{
    public override string module => "specTask";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
