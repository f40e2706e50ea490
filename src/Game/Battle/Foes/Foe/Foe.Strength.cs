namespace Game.Battle;

/// <summary>How much a foe withstands, and how hard it strikes.</summary>
public partial class Foe
{
    /// <summary>How much stronger the stage makes the foe.</summary>
    public ChapterDifficultyConfig? difficulty { get; private set; }

    public double difficultyHealth => difficulty?.health ?? 0;

    public double difficultyAttack => difficulty?.attack ?? 0;

    public double difficultyHealthRate => difficulty?.healthRate ?? 1;

    public double difficultyAttackRate => difficulty?.attackRate ?? 1;

    public float difficultyClearRate => difficulty?.clearRate ?? 1;

    /// <summary>
    /// Health and attack of the foe's kind, raised by the stage's difficulty. Parts and illusions get their health from their
    /// creator.
    /// </summary>
    public override UnitInsParameters getUnitInsParameter()
    {
        var healthRate = config.doubleValue("healthRate", 1);
        var remaining = config.floatValue("remainHealthRate", 1);
        var max = config.doubleValue("maxHealth", UsualHealth());
        return new UnitInsParameters
        {
            maxHealth = healthRate * max * remaining,
            currHealth = config.doubleValue("health", healthRate * max) * remaining,
            attack = ins.foeConfig.basic.attack * difficultyAttackRate + difficultyAttack,
        };
    }

    private double UsualHealth()
    {
        var called = ins.foeConfig.prepareConfig?.summon;
        if (called?.avatarHeathType != FoeAvatarHealthType.HealthClear)
            return HealthOf(ins.foeConfig);

        // The foe has as much health as all the foes together that it summons.
        var sum = 0.0;
        foreach (var each in called.foe)
        {
            if (FindKind(each.id) is { } found)
                sum += HealthOf(found) * called.count;
        }

        return sum;
    }

    private double HealthOf(FoeConfig kind) => kind.basic.health * difficultyHealthRate + difficultyHealth;
}
