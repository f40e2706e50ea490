namespace Game.Meta;

/// <summary>Loads and holds the costumes. They load before the hero, who wears them.</summary>
public sealed class VanityDataHandler : SimpleDataHandler<VanityConfigRoot, VanityDataRoot, VanityDataHandler>
{
    public override string module => "vanity";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
