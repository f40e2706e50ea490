namespace Game.Store;

/// <summary>The beginners' pack.</summary>
public sealed class BeginnersPackDataHandler : SimpleDataHandler<BeginnersPackConfig, BeginnersPackData, BeginnersPackDataHandler>
{
    public override string module => "beginnersPack";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
