using System.Globalization;

namespace Game.Battle;

/// <summary>Damage over time, such as poison.</summary>
public partial class DotConfig : NSConfigObject, IEquipmentSkillConfig
{
    private const int UsualIcon = 3;

    private DescObject? _descObj;

    public float damageRate { get; private set; }

    /// <summary>Seconds between two hits.</summary>
    public float interval { get; private set; }

    /// <summary>The number of hits.</summary>
    public int count { get; private set; }

    /// <summary>One of <see cref="DotDamageType"/>.</summary>
    public string damageType { get; private set; } = DotDamageType.DamageBase;

    /// <summary>One of <see cref="DotLayerType"/>.</summary>
    public string layerType { get; private set; } = DotLayerType.First;

    /// <summary>The damage that each layer after the first adds, as a share.</summary>
    public float multiLayerDamageRate { get; private set; }

    /// <summary>The id of the row that defines its growth.</summary>
    public int upgradeId { get; private set; }

    public int iconId { get; private set; }

    public DotUpgradeConfig? upgrade { get; set; }

    public int configId => id;

    public bool passive => true;

    public int maxLevel => LevelTable.MaxLevel(upgrade);

    public List<DescObject>? upgradeDescObjs => upgrade?.effectDescObjs;

    public string iconUrl => $"ui://EquipmentSkillUI1/dotIcon{(iconId == 0 ? UsualIcon : iconId)}";

    public string name => LocalizedUtils.StringForKey("烟雾效果");

    public string localizedDesc => descObj.getResult();

    /// <summary>A sentence for the player that tells what raises the damage.</summary>
    public string dotDesc => string.Format(CultureInfo.InvariantCulture, LocalizedUtils.StringForKey("{0}伤害越高，烟雾效果伤害越高"), Base);

    public DescObject descObj => _descObj ??= Describe(() => damageRate);

    private string Base => DotDamageType.Types.GetValueOrDefault(damageType)?.Invoke() ?? "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        _descObj = null;
        damageRate = parameters.floatValue("damageRate");
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
        damageType = parameters.stringValue("damageType", DotDamageType.DamageBase);
        layerType = parameters.stringValue("layerType", DotLayerType.First);
        multiLayerDamageRate = parameters.floatValue("multiLayerDamageRate", 0.05f);
        upgradeId = parameters.intValue("upgradeId");
        iconId = parameters.intValue("iconId");
    }

    internal DescObject Describe(
        Func<double> rate) => new DescObject("每[interval]秒造成[base]*[damageRate]的伤害，持续[interval*count]秒", refreshResult: true)
        .Text("[base]", () => Base)
        .Percent("[damageRate]", rate)
        .Number("[interval]", () => interval)
        .Number("[interval*count]", () => interval * count);
}
