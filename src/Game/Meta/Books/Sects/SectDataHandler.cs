namespace Game.Meta;

/// <summary>Loads and holds the sects with their books and talents.</summary>
public sealed class SectDataHandler : SimpleDataHandler<SectConfigRoot, SectDataRoot, SectDataHandler>
{
    public override string module => "sect";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
