/*
 * Holds the base numbers of a set's bonus and turns numbers into its description.
 * EquipmentSuitConfig attaches the level table through upgrade once the tables are read. Describe
 * takes its numbers as arguments, so that EquipmentSuitSkillInstance can use the same text for the
 * bonus at a level and for what the next level adds.
 */
namespace Game.Meta;

/// <summary>The bonus of a set: attack, health, and further numbers whose meaning is up to the class named here.</summary>
public sealed partial class EquipmentSuitSkillConfig : NSConfigObject
{
    private const string AttackAndHealth = "<img src='ui://CommonUI/attackIcon' width=45 height=45 />+[attackRate],"
        + "<img src='ui://CommonUI/healthIcon' width=45 height=45 />+[healthRate];";

    [Read] public string? className { get; private set; }

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public float attackRate { get; private set; }

    [Read] public float healthRate { get; private set; }

    [Read] public float rate { get; private set; }

    [Read] public float mul { get; private set; }

    [Read] public int count { get; private set; }

    [Read] public int bulletId { get; private set; } = IC.NotFound;

    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>
    /// Null until EquipmentSuitConfig.reload sets it, and afterwards too if the set has no level
    /// table.
    /// </summary>
    public EquipmentSuitSkillUpgradeConfig? upgrade { get; set; }

    public string localizedDesc => Describe(attackRate, healthRate, rate, mul, count);

    /// <summary>
    /// Resolves the bullet once at loading, from an id that defaults to IC.NotFound.
    /// </summary>
    public override void initializeByParameters(Dictionary<string, object?>? parameters) => bulletConfig = BulletDataHandler.Find(bulletId);

    /// <summary>The description with these numbers. The text is translated separately from the icons before it.</summary>
    internal string Describe(float attackRate, float healthRate, float rate, float mul, int count)
    {
        // The parameters hide the properties of the same names, so the placeholders show the
        // caller's numbers and not the configured ones.
        return Filled(AttackAndHealth) + Filled(desc);

        string Filled(string? sentence) => new DescObject(sentence)
            .Percent("[attackRate]", () => attackRate, DescGaps.FinePercent)
            .Percent("[healthRate]", () => healthRate, DescGaps.FinePercent)
            .Percent("[rate]", () => rate, DescGaps.FinePercent)
            .Number("[mul]", () => mul)
            .Whole("[count]", () => count)
            .getResult();
    }
}
