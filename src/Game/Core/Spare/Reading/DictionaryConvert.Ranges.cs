namespace Game.Core;

/// <summary>Reads ranges, written as [min, max], as a single number, or as {"min": ..., "max": ...}.</summary>
public static partial class DictionaryConvert
{
    public static RangeObject<int> intRangeValue(this Dictionary<string, object?>? parameters, string key)
    {
        var numbers = intListValue(parameters, key);
        return numbers.Count switch
        {
            > 1 => new RangeObject<int>(numbers[0], numbers[1]),
            1 => new RangeObject<int>(numbers[0]),
            _ => new RangeObject<int>(listValue(parameters, key) == null ? intValue(parameters, key) : 0),
        };
    }

    public static RangeObject<float> floatRangeValue(this Dictionary<string, object?>? parameters, string key)
    {
        var numbers = floatListValue(parameters, key);
        return numbers.Count switch
        {
            > 1 => new RangeObject<float>(numbers[0], numbers[1]),
            1 => new RangeObject<float>(numbers[0]),
            _ => new RangeObject<float>(listValue(parameters, key) == null ? floatValue(parameters, key) : 0),
        };
    }

    public static RangeObject<int> intRangeValueByDict(this Dictionary<string, object?>? parameters, string key)
    {
        var range = dictionaryValue(parameters, key);
        return new RangeObject<int>(intValue(range, "min"), intValue(range, "max"));
    }

    public static RangeObject<float> floatRangeValueByDict(this Dictionary<string, object?>? parameters, string key)
    {
        var range = dictionaryValue(parameters, key);
        return new RangeObject<float>(floatValue(range, "min"), floatValue(range, "max"));
    }
}
