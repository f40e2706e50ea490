namespace Game.Meta;

/// <summary>Loads and holds the breakthrough, which skips many stages at once.</summary>
public sealed class BreakthroughDataHandler : SimpleDataHandler<BreakthroughConfig, BreakthroughData, BreakthroughDataHandler>
{
    public override string module => "breakthrough";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
