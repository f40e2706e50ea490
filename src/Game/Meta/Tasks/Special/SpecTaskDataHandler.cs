namespace Game.Meta;

/// <summary>Special tasks, which the player knows as blessings: for some minutes the battle pays more gold or honour.</summary>
public sealed class SpecTaskDataHandler : SimpleDataHandler<SpecTaskConfigRoot, SpecTaskDataRoot, SpecTaskDataHandler>
{
    public override string module => "specTask";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
