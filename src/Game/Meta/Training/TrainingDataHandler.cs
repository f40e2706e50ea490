namespace Game.Meta;

/// <summary>What the hero trains for gold.</summary>
public sealed class TrainingDataHandler : SimpleDataHandler<TrainingConfigRoot, TrainingDataRoot, TrainingDataHandler>
{
    public override string module => "training";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
