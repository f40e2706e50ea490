namespace Game.Meta;

/// <summary>A cap: the bonus of a piece of gear. Each piece draws its rate from a range, which grows with the stars.</summary>
public sealed partial class EquipmentCapConfig : NSConfigObject, IEquipmentSkillConfig
{
    private static readonly (string Word, int Weapon)[] WeaponsInClassNames =
        [("Fist", WeaponCategory.Fist), ("Sword", WeaponCategory.Sword), ("Blade", WeaponCategory.Blade), ("Stick", WeaponCategory.Stick)];

    private DescObject? _descObj;

    /// <summary>The class that runs the cap in battle; null for none.</summary>
    [Read] public string? className { get; private set; }

    [Read] public int iconId { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>The effect in a word.</summary>
    [Read("briefDesc")] public string? keyZh { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>A further line of the description, shown from level 2 on.</summary>
    [Read] public string? descByUp { get; private set; }

    [Read] public float minRate { get; private set; }

    [Read] public float maxRate { get; private set; }

    /// <summary>For each star of a new piece after the first, the range is multiplied by rate1 x rate2.</summary>
    [Read] public float rate1 { get; private set; }

    [Read] public float rate2 { get; private set; }

    [Read] public float probability { get; private set; }

    [Read] public float mul { get; private set; }

    [Read] public float mul1 { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int minCount { get; private set; }

    [Read] public int maxCount { get; private set; }

    [Read] public float arate { get; private set; }

    [Read] public float arate1 { get; private set; }

    [Read] public float arate2 { get; private set; }

    [Read] public float time { get; private set; }

    [Read("upgrade")] public int upgradeId { get; private set; }

    [Read("up")] public int upId { get; private set; }

    [Read] public int bulletId { get; private set; }

    /// <summary>The weapon type that the configuration names; -1 for none.</summary>
    public int weaponCategory { get; private set; }

    /// <summary>The weapon type in the class name; -1 for none.</summary>
    public int weaponType { get; private set; }

    /// <summary>The least rate, at the stars of a new piece.</summary>
    public float finalMinRate { get; private set; }

    public float finalMaxRate { get; private set; }

    /// <summary>Growth by the stars that a piece gains.</summary>
    public EquipmentCapUpgradeConfig? upgrade { get; private set; }

    /// <summary>Growth by the cap's own level.</summary>
    public EquipmentCapUpConfig? up { get; private set; }

    public int configId => id;

    public bool passive => false;

    public string iconUrl => $"ui://EducationUI/EquipmentCap{iconId}";

    public DescObject descObj => _descObj ??= Describe(null);

    public string localizedDesc => descObj.getResult().Replace('|', '\n');

    public int maxLevel => LevelTable.MaxLevel(up);

    public List<DescObject>? upgradeDescObjs => up?.effectDescObjs;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        weaponCategory = WeaponCategory.GetWeaponByKey(parameters.stringValue("weaponType", null))?.id ?? IC.NotFound;
        weaponType = WeaponsInClassNames.Where(named => className?.Contains(named.Word) == true)
            .Select(static named => named.Weapon).FirstOrDefault(IC.NotFound);
    }

    /// <summary>Adapts the range to the equipment that has this cap.</summary>
    public void reload(EquipmentConfig con)
    {
        var byStars = MathF.Pow(rate2 * rate1, con.quality.id);
        // Without growth rates the range stays as configured: the factor 0 would make it empty, or infinite at 0 stars.
        if (byStars <= 0 || !float.IsFinite(byStars))
            byStars = 1;
        finalMinRate = minRate * byStars;
        finalMaxRate = maxRate * byStars;
        upgradeId = con.quality.id;
    }

    /// <summary>Links the cap to its tables. Must follow the reload with the equipment, which chooses the table.</summary>
    public void reload(EquipmentConfigRoot configRoot)
    {
        upgrade = configRoot.capUpgrades.GetValueOrDefault(upgradeId);
        if (upgrade == null)
            Log.Error($"EquipmentCapConfig:id.{id}, not found upgrade:{upgradeId}");
        up = configRoot.capUps.GetValueOrDefault(upId);
        if (up == null)
            Log.Error($"EquipmentCapConfig:id.{id}, not found up:{upId}");
    }

    /// <param name="owned">The cap of one of the player's pieces; with null the text shows the range of a new piece.</param>
    internal DescObject Describe(EquipmentCapInstance? owned)
    {
        return new DescObject(desc, refreshResult: owned != null)
            .Text("[rate]", () => owned == null
                ? StringConvert.colorString($"{Fine(finalMinRate)}~{Fine(finalMaxRate)}")
                : LocalizedUtils.Format(
                    "{0}(范围:{1}-{2})", StringConvert.colorString(Fine(owned.actualRate)),
                    Fine(owned.actualMinRate), Fine(owned.actualMaxRate)))
            .Percent("[probability]", () => owned?.actualProbability ?? probability)
            .Number("[mul]", () => owned?.actualMul ?? mul)
            .Percent("[mul_rate]", () => owned?.actualMul ?? mul)
            .Number("[mul1]", () => owned?.actualMul1 ?? mul1)
            .Big("[count]", () => owned?.actualCount ?? count)
            .Percent("[count*bullet]", () => (owned?.actualCount ?? count) * (BulletDataHandler.Find(bulletId)?.attackRate ?? 0))
            .Whole("[minCount]", () => owned?.actualMinCount ?? minCount)
            .Whole("[maxCount]", () => owned?.actualMaxCount ?? maxCount)
            .Number("[time]", () => owned?.actualTime ?? time)
            .Percent("[arate]", () => owned?.actualARate ?? arate, DescGaps.FinePercent)
            .Percent("[arate1]", () => owned?.actualARate1 ?? arate1, DescGaps.FinePercent)
            .Percent("[arate2]", () => owned?.actualARate2 ?? arate2, DescGaps.FinePercent);

        static string Fine(float rate) => FloatConvert.rateString(rate, DescGaps.FinePercent);
    }
}
