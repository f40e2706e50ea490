namespace Game.Meta;

/// <summary>Loads and holds the props: bonuses that are permanent, used up, or temporary.</summary>
public sealed class PropDataHandler : SimpleDataHandler<PropConfigRoot, PropDataRoot, PropDataHandler>
{
    public override string module => "prop";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
