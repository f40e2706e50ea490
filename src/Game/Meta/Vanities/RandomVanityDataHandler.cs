namespace Game.Meta;

/// <summary>Costumes that come by chance.</summary>
public sealed class RandomVanityDataHandler
    : SimpleDataHandler<RandomVanityConfigRoot, RandomVanityDataRoot, RandomVanityDataHandler>
{
    public override string module => "randomVanity";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
