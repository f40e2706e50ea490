namespace Game.Meta;

/// <summary>The values that can be trained, and how many levels of them earn a point of Focus.</summary>
public sealed class TrainingConfigRoot : UnitConfig
{
    internal static readonly UnitValueType[] Types = [Trained(UnitValueType.Attack), Trained(UnitValueType.Health)];

    public override UnitValueType[] types => Types;

    /// <summary>The number of levels from one point of Focus to the next. The last entry repeats.</summary>
    public List<int> levelForBook { get; private set; } = [];

    protected override void initializeValues(Dictionary<string, object?>? parameters)
    {
        base.initializeValues(parameters);
        levelForBook = parameters.intListValue("levelForBook") ?? [];
    }

    private static UnitValueType Trained(string key) =>
        new(key, UnitCalculate.EffectAddMultiply, UnitCalculate.EffectAddMultiply, nameof(TrainingConfig), nameof(TrainingData));
}

/// <summary>A value that can be trained.</summary>
public sealed class TrainingConfig : UnitValueConfig
{
    public string title { get; private set; } = "";

    public string localizedTitle => LocalizedUtils.StringForKey(title);

    /// <summary>"attack" or "health".</summary>
    public string type => key;

    /// <summary>Whether it has neither a cell nor a red point.</summary>
    public bool hide { get; private set; }

    public override void initialize(Dictionary<string, object?>? parameters, UnitCalculate costType, UnitCalculate effectType)
    {
        base.initialize(parameters, costType, effectType);
        title = parameters.stringValue("title", "") ?? "";
        hide = parameters.boolValue("hide");
    }
}
