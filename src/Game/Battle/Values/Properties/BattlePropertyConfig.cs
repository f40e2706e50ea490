namespace Game.Battle;

/// <summary>The data row of a battle property, to which many features contribute, such as the critical chance.</summary>
public sealed partial class BattlePropertyConfig : NSConfigObject
{
    /// <summary>One of the names in <see cref="BattleProperty"/>.</summary>
    [Read] public string key { get; private set; } = "";

    [Read] public string briefName { get; private set; } = "";

    [Read] public string name { get; private set; } = "";

    public string localizedName => LocalizedUtils.Format(name);

    public BattlePropertyDescType descType { get; private set; }

    [Read] public double baseValue { get; private set; }

    /// <summary>How the contributions are combined. Without it, the value is always 0.</summary>
    [Read] public UnitCalculate calculate { get; private set; }

    /// <summary>Whether the property belongs to the player instead of a unit.</summary>
    [Read] public bool inEduData { get; private set; }

    [Read] public bool inBattle { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        descType = (BattlePropertyDescType)parameters.intValue("descType");
}
