namespace Game.Meta;

/// <summary>
/// How often a day the player can continue after a defeat, and the price each time. The last price also serves all later times.
/// </summary>
public sealed class ReviveConfig : NSConfigObject
{
    public List<double> trialReviveCost { get; private set; } = [];

    public int adReviveCountPerDay { get; private set; }

    public List<double> normalReviveCost { get; private set; } = [];

    public int normalReviveCountPerDay { get; private set; }

    public int adNormalReviveCountPerDay { get; private set; }

    public List<double> limitReviveCost { get; private set; } = [];

    public int limitReviveCountPerDay { get; private set; }

    public int adLimitReviveCountPerDay { get; private set; }

    /// <summary>The seconds that the player gets if he buys time.</summary>
    public int addTimeCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        trialReviveCost = parameters.doubleListValue("trialReviveCost");
        adReviveCountPerDay = parameters.intValue("adReviveCountPerDay");
        normalReviveCost = parameters.doubleListValue("normalReviveCost");
        normalReviveCountPerDay = parameters.intValue("normalReviveCountPerDay");
        adNormalReviveCountPerDay = parameters.intValue("adNormalReviveCountPerDay");
        limitReviveCost = parameters.doubleListValue("limitReviveCost");
        limitReviveCountPerDay = parameters.intValue("limitReviveCountPerDay");
        adLimitReviveCountPerDay = parameters.intValue("adLimitReviveCountPerDay");
        addTimeCount = parameters.intValue("addTimeCount");
    }
}
