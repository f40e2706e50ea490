namespace Game.Meta;

/// <summary>
/// How often a day the player can continue after a defeat, and the price each time. The last price also serves all later times.
/// </summary>
public sealed partial class ReviveConfig : NSConfigObject
{
    [Read] public List<double> trialReviveCost { get; private set; } = [];

    [Read] public int adReviveCountPerDay { get; private set; }

    [Read] public List<double> normalReviveCost { get; private set; } = [];

    [Read] public int normalReviveCountPerDay { get; private set; }

    [Read] public int adNormalReviveCountPerDay { get; private set; }

    [Read] public List<double> limitReviveCost { get; private set; } = [];

    [Read] public int limitReviveCountPerDay { get; private set; }

    [Read] public int adLimitReviveCountPerDay { get; private set; }

    /// <summary>The seconds that the player gets if he buys time.</summary>
    [Read] public int addTimeCount { get; private set; }
}
