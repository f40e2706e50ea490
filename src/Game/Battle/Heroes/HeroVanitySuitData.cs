using Game.Core;
using Game.Data;

namespace Game.Battle.Heroes;

/// <summary>What the hero wears for its looks, with one kind of weapon.</summary>
// TODO: costumes - the pieces themselves, and putting them on
public sealed class HeroVanitySuitData : UnitSimpleData<HeroVanitySuitConfig>
{
    /// <summary>Ids by their slots.</summary>
    public Dictionary<int, int> rawVanities { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        rawVanities = [];
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        rawVanities = parameters.intDictValue("vanity");
    }

    protected override void updateValue()
    {
        base.updateValue();
        cacheData["vanity"] = rawVanities.ToDictionary(
            static entry => ObjectConvert.toString(entry.Key, "")!, static object? (entry) => entry.Value);
    }
}
