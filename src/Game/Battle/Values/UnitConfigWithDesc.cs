using System.Globalization;

namespace Game.Battle;

/// <summary>
/// A data row with values that the player can upgrade, and a sentence for each level that describes its effect.
/// </summary>
public class UnitConfigWithDesc : UnitConfig
{
    public string? desc { get; private set; }

    /// <summary>Sentences for the value "effect": one for each level from the second on. Null without a description.</summary>
    public List<DescObject>? effectDescObjs { get; private set; }

    public List<DescObject>? getDescObjs(string type)
    {
        if (values.GetValueOrDefault(type) is not { desc: { } desc } value)
            return null;
        if (value.maxLevel == int.MaxValue)
        {
            Log.Error($"{GetType().Name} {id}: '{type}' has a description and needs a maxLevel, since there is a sentence for each level");
            return null;
        }

        var result = new List<DescObject>();
        for (var level = value.level + 1; level <= value.maxLevel; level++)
        {
            var source = level == value.maxLevel && value.descs != null ? value.descs[^1] : desc;
            var sentence = new DescObject(source, refreshResult: true);
            updateDescObj(sentence, value, level);
            result.Add(sentence);
        }

        return result;
    }

    protected override void initializeValues(Dictionary<string, object?>? parameters)
    {
        base.initializeValues(parameters);
        desc = parameters.stringValue("desc", null);
        effectDescObjs = getDescObjs(UnitValueType.Effect);
    }

    /// <summary>Sets the placeholders in the sentence for level <paramref name="t"/>.</summary>
    protected virtual void updateDescObj(DescObject o, UnitValueConfig con, int t) =>
        addRateByDescObj(o, con, t, "[rate]", UnitValueType.Rate, "{0:N4}", "{0:0}%");

    /// <summary>
    /// Fills the placeholder <paramref name="key1"/> with what the level adds to the effect <paramref name="key2"/>, in percent.
    /// </summary>
    /// <param name="kc">The format to which the number is rounded first; null to keep it as it is.</param>
    protected static void addRateByDescObj(
        DescObject o, UnitValueConfig con, int t, string key1, string key2, string? kc, string rc) =>
        o.add(key1, () => StringConvert.colorString(LongConvert.rateString(Round(Gain(con, t, key2), kc), rc)));

    protected static void addIntByDescObj(DescObject o, UnitValueConfig con, int t, string key1, string key2) =>
        o.add(key1, () => StringConvert.colorString(ObjectConvert.toMPString(Gain(con, t, key2))));

    protected static void addFloatByDescObj(DescObject o, UnitValueConfig con, int t, string key1, string key2, string? kc = null) =>
        o.add(key1, () => LongConvert.colorString(Round(Gain(con, t, key2), kc)));

    private static double Gain(UnitValueConfig con, int level, string effect) =>
        con.getEffect(level, effect) - con.getEffect(level - 1, effect);

    private static double Round(double number, string? format) => format == null
        ? number
        : double.Parse(string.Format(CultureInfo.InvariantCulture, format, number), CultureInfo.InvariantCulture);
}
