namespace Game.Modes;

/// <summary>The houses that the player builds on the tour.</summary>
public sealed class HouseDataHandler : SimpleDataHandler<HouseConfigRoot, HouseDataRoot, HouseDataHandler>
{
    public override string module => "house";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
