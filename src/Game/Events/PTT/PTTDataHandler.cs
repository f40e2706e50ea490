namespace Game.Events;

/// <summary>The themes of the arena, one after another.</summary>
public sealed class PTTDataHandler : SimpleDataHandler<PTTConfigRoot, PTTDataRoot, PTTDataHandler>
{
    public override string module => "ptt";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
