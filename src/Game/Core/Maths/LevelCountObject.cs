namespace Game.Core;

/// <summary>The amount for a band of levels.</summary>
public sealed class LevelCountObject(int beginLevel, int endLevel, double count)
{
    /// <summary>Reads begin and amount; the end is set when the list of bands is sorted.</summary>
    public LevelCountObject(Dictionary<string, object?>? parameters)
        : this(DictionaryConvert.intValue(parameters, "lv"), 0, DictionaryConvert.doubleValue(parameters, "cnt")) { }

    public int beginLevel { get; } = beginLevel;
    public int endLevel { get; internal set; } = endLevel;
    public double count { get; } = count;
}
