namespace Game.Meta;

/// <summary>Perks that the player owns for good, uses up, or has for a while.</summary>
public sealed class PropDataHandler : SimpleDataHandler<PropConfigRoot, PropDataRoot, PropDataHandler>
{
    public override string module => "prop";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
