/*
 * Holds the configured numbers of an ability and turns them into its description.
 * initializeByParameters comes first, then reload links the level table; until then upgrade is
 * null. Describe registers placeholders as delegates, so the numbers are read when the text is
 * built, and EquipmentAbilityInstance extends the same text.
 */
namespace Game.Meta;

/// <summary>An ability: a passive power of a piece of equipment, which the player can upgrade.</summary>
public sealed partial class EquipmentAbilityConfig : EquipmentTraitConfig
{
    [Read] public float mul1 { get; private set; }

    [Read] public float attackRate { get; private set; }

    /// <summary>
    /// The lists start empty rather than null because Row in Describe counts them without a null
    /// check.
    /// </summary>
    [Read] public List<float> countList { get; private set; } = [];

    [Read] public List<float> count1List { get; private set; } = [];

    [Read] public List<float> rateList { get; private set; } = [];

    public int iconId { get; private set; }

    [Read] public int npcId { get; private set; }

    public EquipmentAbilityUpgradeConfig? upgrade { get; private set; }

    public override string iconUrl => $"ui://EquipmentSkillUI1/equipmentAbility{iconId}";

    public override int maxLevel => LevelTable.MaxLevel(upgrade);

    public override List<DescObject>? upgradeDescObjs => upgrade?.effectDescObjs;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        // An icon number of 0 falls back to the ability's id: with id 7 the icon is
        // equipmentAbility7.
        iconId = parameters.intValue("iconId") is not 0 and var icon ? icon : id;
    }

    /// <summary>Links the ability to its table of levels. Called once, after all tables are read.</summary>
    public void reload(EquipmentConfigRoot configRoot) => upgrade = configRoot.abilityUpgrades.GetValueOrDefault(upgradeId);

    internal override DescObject Describe(bool refresh)
    {
        var text = base.Describe(refresh)
            .Number("[mul1]", () => mul1)
            .Percent("[attackRate]", () => attackRate)
            .Text("[countList]", () => Row(countList, Plain))
            .Text("[count1List]", () => Row(count1List, Plain))
            .Text("[countList_rate]", () => Row(countList, Share))
            .Text("[count1List_rate]", () => Row(count1List, Share))
            .Text("[rateList]", () => Row(rateList, Share));
        // These placeholders are registered just for abilities with a bullet. A count of 3 and a
        // bullet rate of 0.5 give 1.5 for [count*bullet].
        return bulletConfig is { } bullet
            ? text.Number("[interval]", () => bullet.interval).Whole("[signCount]", () => bullet.signCount)
                .Percent("[count*bullet]", () => count * bullet.attackRate)
            : text;

        static string Plain(float number) => ObjectConvert.toString(number, "");

        static string Share(float number) => FloatConvert.rateString(number);

        // An empty list gives an empty string without highlighting; otherwise the joined row is
        // highlighted as one piece, separators included.
        static string Row(List<float> numbers, Func<float, string> form) =>
            numbers.Count == 0 ? "" : StringConvert.colorString(string.Join('|', numbers.Select(form)));
    }
}
