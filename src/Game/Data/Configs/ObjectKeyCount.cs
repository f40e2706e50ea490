namespace Game.Data;

partial class ObjectKeyCount
{
    public ObjectKeyCount(string key, double count) => RealodData(key, count);

    /// <summary>Reads JSON: {"key": "gold", "count": 5}.</summary>
    public ObjectKeyCount(Dictionary<string, object?> parameters)
        : this(DictionaryConvert.stringValue(parameters, "key", null)!, DictionaryConvert.doubleValue(parameters, "count")) { }

    /// <summary>Additional amounts by the names of their sources. An amount from a file or a copy has none.</summary>
    public Dictionary<string, double>? addition { get; private set; }

    public void RealodData(string key, double count)
    {
        Key = key;
        Count = count;
        addition = [];
    }
}
