namespace Game.Modes;

/// <summary>The tour: a board game with dice.</summary>
public sealed class TourDataHandler : SimpleDataHandler<TourConfigRoot, TourDataRoot, TourDataHandler>
{
    public override string module => "tour";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
