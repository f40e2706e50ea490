namespace Game.Meta;

/// <summary>What the hero can take on in runs with choices.</summary>
public sealed class AbilityDataHandler : SimpleDataHandler<AbilityConfigRoot, AbilityDataRoot, AbilityDataHandler>
{
    public override string module => "ability";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
