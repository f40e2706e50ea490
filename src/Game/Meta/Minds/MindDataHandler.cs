namespace Game.Meta;

/// <summary>Loads and holds the inner arts.</summary>
public sealed class MindDataHandler : SimpleDataHandler<MindConfigRoot, MindDataRoot, MindDataHandler>
{
    public override string module => "mind";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
