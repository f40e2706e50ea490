/*
 * Turns a buff's config row into the name, icon address and description that the player reads.
 * updateValue builds a DescObject from the row's text and registers one callback for each
 * placeholder; desc then asks that object for the finished text. Until updateValue has run,
 * descObj wraps a null text.
 */
using System.Globalization;

namespace Game.Battle;

/// <summary>A buff as the player sees it when he chooses.</summary>
public sealed class BuffData : UnitSimpleData<BuffConfig>
{
    private const string Highlight = "[color=#FF6600]{0}[/color]";

    public double rate => config.rate;

    public string name => LocalizedUtils.StringForKey(config.name);

    public string IconUrl => $"ui://TrialUI/BuffIcon{config.id}";

    public DescObject descObj { get; private set; } = new(null);

    public string desc => descObj.getResult();

    protected override void updateValue()
    {
        base.updateValue();
        descObj = new DescObject(config.desc);
        // The first four placeholders are highlighted, the later ones are inserted without colour.
        descObj.add("[count]", () => Coloured(config.count));
        descObj.add("[count1]", () => Coloured(config.count1));
        descObj.add("[rate]", () => Coloured(Percent(config.rate)));
        descObj.add("[time]", () => Coloured(config.time));
        descObj.add("[skillOrder]", () => Plain(config.skillOrder));
        descObj.add("[acount]", () => Plain(config.aCount));
        descObj.add("[arate]", () => Percent(config.aRate));
        descObj.add("[arate1]", () => Percent(config.aRate1));
        descObj.add("[atime]", () => Plain(config.aTime));
    }

    /// <summary>
    /// The invariant culture keeps the decimal point in every locale: 1.5 gives
    /// "[color=#FF6600]1.5[/color]".
    /// </summary>
    private static string Coloured(object value) => string.Format(CultureInfo.InvariantCulture, Highlight, value);

    private static string Plain(object value) => Convert.ToString(value, CultureInfo.InvariantCulture)!;

    private static string Percent(double share) => FloatConvert.rateString((float)share);
}
