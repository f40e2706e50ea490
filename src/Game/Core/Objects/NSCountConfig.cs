namespace Game.Core;

/// <summary>A configuration entry with an amount and a weight.</summary>
public class NSCountConfig : NSWeightObject
{
    public int count { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        count = DictionaryConvert.intValue(parameters, "count");
    }
}
