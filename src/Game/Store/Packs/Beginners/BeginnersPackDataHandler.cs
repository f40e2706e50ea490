namespace Game.Store;

/// <summary>An offer for those who have just begun.</summary>
public sealed class BeginnersPackDataHandler : SimpleDataHandler<BeginnersPackConfig, BeginnersPackData, BeginnersPackDataHandler>
{
    public override string module => "beginnersPack";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
