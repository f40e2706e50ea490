namespace Game.Meta;

/// <summary>A range of random factors for a lucky box, with the weight of its chance.</summary>
public sealed partial class SimpleRewardLuckBoxRateConfig : NSWeightObject
{
    public SimpleRewardLuckBoxRateConfig() { }

    public SimpleRewardLuckBoxRateConfig(ProtobufLuckyBoxRateConfig message) => initializeByProtoConfig(message);

    [Read] public float min { get; private set; }

    [Read] public float max { get; private set; }

    public void initializeByProtoConfig(ProtobufLuckyBoxRateConfig message) =>
        (min, max, weight) = (message.Min, message.Max, message.Weight);
}
