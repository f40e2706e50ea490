namespace Game.Meta;

/// <summary>Loads and holds the chests, and how many the player has opened.</summary>
public sealed class ChestDataHandler : SimpleDataHandler<ChestConfigRoot, ChestDataRoot, ChestDataHandler>
{
    public override string module => "chest";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
