namespace Game.Meta;

/// <summary>Leaps over many stages.</summary>
public sealed class BreakthroughDataHandler : SimpleDataHandler<BreakthroughConfig, BreakthroughData, BreakthroughDataHandler>
{
    public override string module => "breakthrough";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
