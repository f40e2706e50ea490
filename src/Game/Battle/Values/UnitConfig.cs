/*
 * Turns a row's parameters into one UnitValueConfig per entry of types, which subclasses override;
 * both initialize overloads run the base first, then initializeValues.
 */
namespace Game.Battle;

/// <summary>A data row with values that the player can upgrade.</summary>
public class UnitConfig : NSConfigObject
{
    /// <summary>The values by key, in the order of <see cref="types"/>.</summary>
    public Dictionary<string, UnitValueConfig> values { get; private set; } = [];

    /// <summary>
    /// Null leaves values empty.
    /// </summary>
    public virtual UnitValueType[]? types => null;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        initializeValues(parameters);
    }

    public override void initialize(string? key, Dictionary<string, object?>? parameters)
    {
        base.initialize(key, parameters);
        initializeValues(parameters);
    }

    /// <summary>
    /// An override must call this first if it reads values, as UnitConfigWithDesc does for its
    /// sentences.
    /// </summary>
    protected virtual void initializeValues(Dictionary<string, object?>? parameters)
    {
        values = [];
        foreach (var type in types ?? [])
        {
            // Created by class name, so a type can pick a subclass with its own effectKeys and
            // default levels.
            var value = DataUtils.Instance.getObject<UnitValueConfig>(type.className)!;
            value.initialize(parameters.dictionaryValue(type.key), type.cost, type.effect);
            value.key = type.key;
            values[type.key] = value;
        }
    }
}
