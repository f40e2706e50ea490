namespace Game.Meta;

/// <summary>Loads and holds the player's training.</summary>
public sealed class TrainingDataHandler : SimpleDataHandler<TrainingConfigRoot, TrainingDataRoot, TrainingDataHandler>
{
    public override string module => "training";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
