namespace Game.Modes;

/// <summary>The house that he builds on the way.</summary>
public sealed class HouseDataHandler : SimpleDataHandler<HouseConfigRoot, HouseDataRoot, HouseDataHandler>
{
    public override string module => "house";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
