namespace Game.Meta;

/// <summary>Loads the rewards that give a random costume.</summary>
public sealed class RandomVanityDataHandler
    : SimpleDataHandler<RandomVanityConfigRoot, RandomVanityDataRoot, RandomVanityDataHandler>
{
    public override string module => "randomVanity";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
