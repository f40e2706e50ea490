namespace Game.Battle;

/// <summary>One property that many features have a share in, such as the chance of a critical hit.</summary>
public sealed class BattlePropertyConfig : NSConfigObject
{
    /// <summary>One of the names in <see cref="BattleProperty"/>.</summary>
    public string key { get; private set; } = "";

    public string briefName { get; private set; } = "";

    public string name { get; private set; } = "";

    public string localizedName => LocalizedUtils.Format(name);

    public BattlePropertyDescType descType { get; private set; }

    public double baseValue { get; private set; }

    /// <summary>How shares make up the value, one of <see cref="UnitCalculate"/>. Without it the value is always 0.</summary>
    public int calculate { get; private set; }

    /// <summary>Belongs to the player himself rather than to a unit.</summary>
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
