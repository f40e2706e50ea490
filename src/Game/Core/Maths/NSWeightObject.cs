namespace Game.Core;

/// <summary>A configuration entry for weighted random choices.</summary>
public class NSWeightObject : NSConfigObject, IWeightObject
{
    public int weight { get; protected set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        weight = DictionaryConvert.intValue(parameters, "weight");
}
