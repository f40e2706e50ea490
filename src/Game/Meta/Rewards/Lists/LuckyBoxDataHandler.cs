/*
 * Turns the "config" table into boxes by number, which SimpleRewardConfig.luckyBox looks up by
 * reward id and multiplies by the reward's amount.
 */
namespace Game.Meta;

/// <summary>The lucky boxes that rewards share: {"luckyBox10": 50} gives 50 times what box 10 holds.</summary>
public sealed class LuckyBoxDataHandler : SimpleConfigHandler<LuckyBoxConfigRoot, LuckyBoxDataHandler>
{
    public override string module => "luckyBox";
}

public sealed class LuckyBoxConfigRoot : NSObject
{
    public Dictionary<int, SimpleRewardLuckyBoxConfig> Boxes { get; private set; } = [];

    /// <summary>
    /// Two keys that convert to the same number make ToDictionary throw, and Boxes then keeps its
    /// previous content.
    /// </summary>
    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        Boxes = parameters.objectDictValueByStringDict<SimpleRewardLuckyBoxConfig>("config")
            .ToDictionary(static box => ObjectConvert.toInt(box.Key), static box => box.Value);
}
