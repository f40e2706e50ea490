namespace Game.Meta;

/// <summary>The properties that levels ("effect") and stars ("quality") add to a piece of equipment.</summary>
public sealed class EquipmentUpgradeConfig : UnitConfig
{
    private const float UsualEffectRate = 0.8f;

    private static readonly UnitValueType[] Types =
    [
        Value(UnitValueType.Effect, UnitCalculate.EffectAddMultiply),
        Value(UnitValueType.Quality, UnitCalculate.EffectMultiplyPow),
    ];

    private static readonly string[] GrowingByStars = [BattleProperty.Attack, BattleProperty.Health];

    /// <summary>An empty table, which adds nothing. Must be declared after the static fields that it is made from.</summary>
    public static readonly EquipmentUpgradeConfig None = MakeNone();

    /// <summary>Exceptions from <see cref="effectRate"/>, by quality.</summary>
    public Dictionary<int, float> effectRates { get; private set; } = [];

    public float effectRate { get; private set; } = UsualEffectRate;

    /// <summary>The rates for one to six stars.</summary>
    public List<double> extraRates { get; private set; } = [];

    public override UnitValueType[] types => Types;

    /// <summary>The share by which attack and health grow from the first to the last level of a quality.</summary>
    public float getEffectRate(int q) => effectRates.GetValueOrDefault(q, effectRate);

    protected override void initializeValues(Dictionary<string, object?>? parameters)
    {
        base.initializeValues(parameters);
        effectRates = parameters.intFloatDictValue("effectRates");
        effectRate = parameters.floatValue("effectRate", UsualEffectRate);
        extraRates = [.. Enumerable.Range(EquipmentQuality.Q1, EquipmentQuality.Max + 1).Select(q => (double)getEffectRate(q))];
        foreach (var key in GrowingByStars)
        {
            if (!values[UnitValueType.Quality].effects.TryGetValue(key, out var growing))
                continue;

            growing.calType = UnitCalculate.EffectCal1;
            growing.extraValue = [.. extraRates];
        }
    }

    private static UnitValueType Value(string key, UnitCalculate effect) => new(
        key, UnitCalculate.EffectAddMultiply, effect, nameof(EquipmentUpgradeValueConfig), nameof(EquipmentUpgradeValueData));

    private static EquipmentUpgradeConfig MakeNone()
    {
        var none = new EquipmentUpgradeConfig();
        none.initialize(null);
        return none;
    }
}
