namespace Game.Battle;

/// <summary>Damage over time, such as poison.</summary>
public partial class DotConfig : NSConfigObject, IEquipmentSkillConfig
{
    private const int UsualIcon = 3;

    private DescObject? _descObj;

    [Read] public float damageRate { get; private set; }

    /// <summary>Seconds between two hits.</summary>
    [Read] public float interval { get; private set; }

    /// <summary>The number of hits.</summary>
    [Read] public int count { get; private set; }

    /// <summary>One of <see cref="DotDamageType"/>.</summary>
    [Read] public string damageType { get; private set; } = DotDamageType.DamageBase;

    /// <summary>One of <see cref="DotLayerType"/>.</summary>
    [Read] public string layerType { get; private set; } = DotLayerType.First;

    /// <summary>The damage that each layer after the first adds, as a share.</summary>
    [Read] public float multiLayerDamageRate { get; private set; } = 0.05f;

    /// <summary>The id of the row that defines its growth.</summary>
    [Read] public int upgradeId { get; private set; }

    [Read] public int iconId { get; private set; }

    public DotUpgradeConfig? upgrade { get; set; }

    public int configId => id;

    public bool passive => true;

    public int maxLevel => LevelTable.MaxLevel(upgrade);

    public List<DescObject>? upgradeDescObjs => upgrade?.effectDescObjs;

    public string iconUrl => $"ui://EquipmentSkillUI1/dotIcon{(iconId == 0 ? UsualIcon : iconId)}";

    public string name => LocalizedUtils.StringForKey("烟雾效果");

    public string localizedDesc => descObj.getResult();

    public DescObject descObj => _descObj ??= Describe(() => damageRate);

    private string Base => DotDamageType.Types.GetValueOrDefault(damageType)?.Invoke() ?? "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => _descObj = null;

    internal DescObject Describe(
        Func<double> rate) => new DescObject("每[interval]秒造成[base]*[damageRate]的伤害，持续[interval*count]秒", refreshResult: true)
        .Text("[base]", () => Base)
        .Percent("[damageRate]", rate)
        .Number("[interval]", () => interval)
        .Number("[interval*count]", () => interval * count);
}
