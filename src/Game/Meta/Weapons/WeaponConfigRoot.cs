using Game.Core;
using Game.Data;

namespace Game.Meta.Weapons;

// TODO: weapon skills - reading "skill" and "skillUpgrade"
public sealed class WeaponConfigRoot : SimpleConfigRoot<WeaponConfig>
{
    /// <summary>What all foes of a wave bring together.</summary>
    public double waveExp { get; private set; }

    /// <summary>Ascending by level.</summary>
    public List<WeaponExpConfig> exps { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        waveExp = parameters.doubleValue("waveExp");
        exps = [.. parameters.objectListValue<WeaponExpConfig>("exp").OrderBy(static exp => exp.level)];
    }
}
