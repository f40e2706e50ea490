using Game.Core;

namespace Game.Battle.Skills;

/// <summary>A damage that goes on after the hit, such as poison.</summary>
// TODO: buffs - its name, icon and description
public partial class DotConfig : NSConfigObject
{
    public float damageRate { get; private set; }

    /// <summary>Seconds from one damage to the next.</summary>
    public float interval { get; private set; }

    /// <summary>So many times it hurts.</summary>
    public int count { get; private set; }

    /// <summary>One of <see cref="DotDamageType"/>.</summary>
    public string damageType { get; private set; } = DotDamageType.DamageBase;

    /// <summary>One of <see cref="DotLayerType"/>.</summary>
    public string layerType { get; private set; } = DotLayerType.First;

    /// <summary>What each layer but the first adds.</summary>
    public float multiLayerDamageRate { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        damageRate = parameters.floatValue("damageRate");
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
        damageType = parameters.stringValue("damageType", DotDamageType.DamageBase);
        layerType = parameters.stringValue("layerType", DotLayerType.First);
        multiLayerDamageRate = parameters.floatValue("multiLayerDamageRate", 0.05f);
    }
}
