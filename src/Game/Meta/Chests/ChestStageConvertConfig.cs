namespace Game.Meta;

/// <summary>The rates that the pools of a chest have from one best stage on.</summary>
public sealed class ChestStageConvertConfig : NSConfigObject
{
    public int startStage => id;

    /// <summary>In the order of the pools; those beyond its end keep their rates.</summary>
    public List<double> rateList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rateList = parameters.doubleListValue("rate");
    }
}
