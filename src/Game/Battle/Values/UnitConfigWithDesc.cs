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

    /// <summary>Sets the placeholders in the sentence for a level.</summary>
    protected virtual void updateDescObj(DescObject sentence, UnitValueConfig value, int level) =>
        addRateByDescObj(sentence, value, level, "[rate]", UnitValueType.Rate, "{0:N4}", "{0:0}%");

    /// <summary>Fills the placeholder with what the level adds to the effect, in percent.</summary>
    /// <param name="rounding">The format to which the number is rounded first; null to keep it as it is.</param>
    protected static void addRateByDescObj(
        DescObject sentence, UnitValueConfig value, int level, string placeholder, string effect, string? rounding, string format) =>
        sentence.add(placeholder, () => StringConvert.colorString(LongConvert.rateString(Round(Gain(value, level, effect), rounding), format)));

    protected static void addIntByDescObj(DescObject sentence, UnitValueConfig value, int level, string placeholder, string effect) =>
        sentence.add(placeholder, () => StringConvert.colorString(ObjectConvert.toMPString(Gain(value, level, effect))));

    protected static void addFloatByDescObj(
        DescObject sentence, UnitValueConfig value, int level, string placeholder, string effect, string? rounding = null) =>
        sentence.add(placeholder, () => LongConvert.colorString(Round(Gain(value, level, effect), rounding)));

    private static double Gain(UnitValueConfig value, int level, string effect) =>
        value.getEffect(level, effect) - value.getEffect(level - 1, effect);

    private static double Round(double number, string? format) => format == null
        ? number
        : double.Parse(string.Format(CultureInfo.InvariantCulture, format, number), CultureInfo.InvariantCulture);
}
