namespace Game.Core;

/// <summary>The amount that belongs to a band of levels.</summary>
public sealed class LevelCountObject(int beginLevel, int endLevel, double count)
{
    /// <summary>The end of the band follows when the list of bands is sorted.</summary>
    public LevelCountObject(Dictionary<string, object?>? parameters)
        : this(DictionaryConvert.intValue(parameters, "lv"), 0, DictionaryConvert.doubleValue(parameters, "cnt")) { }

    public int beginLevel { get; } = beginLevel;
    public int endLevel { get; internal set; } = endLevel;
    public double count { get; } = count;
}
