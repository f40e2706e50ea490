namespace Game.Meta;

/// <summary>The main screen's page for training and books.</summary>
// TODO: training - its page
public sealed class TrainingTabPackageObj : EduTabPackageObj
{
    public override string packageName => "TrainingUI";
}
