namespace Game.Data;

partial class ObjectKeyCount
{
    public ObjectKeyCount(string key, double count) => RealodData(key, count);

    /// <summary>From JSON: {"key": "gold", "count": 5}.</summary>
    public ObjectKeyCount(Dictionary<string, object?> parameters)
        : this(DictionaryConvert.stringValue(parameters, "key", null)!, DictionaryConvert.doubleValue(parameters, "count")) { }

    /// <summary>What others put on top, by their names. An amount that comes from a file or a copy has nothing on top.</summary>
    public Dictionary<string, double>? addition { get; private set; }

    public double finalCount => Count + (addition?.Values.Sum() ?? 0);

    public int IntCount => (int)Count;

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig(Key);

    public void RealodData(string key, double count)
    {
        Key = key;
        Count = count;
        addition = [];
    }
}
