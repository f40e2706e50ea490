namespace Game.Meta;

/// <summary>A range of random factors for a lucky box, with the weight of its chance.</summary>
public sealed class SimpleRewardLuckBoxRateConfig : NSWeightObject
{
    public SimpleRewardLuckBoxRateConfig() { }

    public SimpleRewardLuckBoxRateConfig(ProtobufLuckyBoxRateConfig message) => initializeByProtoConfig(message);

    public float min { get; private set; }

    public float max { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        min = parameters.floatValue("min");
        max = parameters.floatValue("max");
    }

    public void initializeByProtoConfig(ProtobufLuckyBoxRateConfig message) =>
        (min, max, weight) = (message.Min, message.Max, message.Weight);
}
