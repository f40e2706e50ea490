namespace Game.Battle;

/// <summary>The data row of a battle property, to which many features contribute, such as the critical chance.</summary>
public sealed class BattlePropertyConfig : NSConfigObject
{
    /// <summary>One of the names in <see cref="BattleProperty"/>.</summary>
    public string key { get; private set; } = "";

    public string briefName { get; private set; } = "";

    public string name { get; private set; } = "";

    public string localizedName => LocalizedUtils.Format(name);

    public BattlePropertyDescType descType { get; private set; }

    public double baseValue { get; private set; }

    /// <summary>
    /// How the contributions are combined: one of <see cref="UnitCalculate"/>. Without it, the value is always 0.
    /// </summary>
    public int calculate { get; private set; }

    /// <summary>Whether the property belongs to the player instead of a unit.</summary>
    public bool inEduData { get; private set; }

    public bool inBattle { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        key = parameters.stringValue("key", "");
        briefName = parameters.stringValue("briefName", "");
        name = parameters.stringValue("name", "");
        descType = (BattlePropertyDescType)parameters.intValue("descType");
        baseValue = parameters.doubleValue("baseValue");
        calculate = parameters.intValue("calculate");
        inEduData = parameters.boolValue("inEduData");
        inBattle = parameters.boolValue("inBattle");
    }
}
