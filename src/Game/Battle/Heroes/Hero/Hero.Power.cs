namespace Game.Battle;

/// <summary>
/// The hero's power: one number for his strength. It is calculated at the end of a frame in which something has changed.
/// </summary>
public partial class Hero
{
    private const int StrikesCounted = 50;
    private const int WoundsCounted = 180;

    /// <summary>The health that a hero needs against foes of normal strength.</summary>
    private const double UsualHealth = 750;

    /// <summary>How often the weapon's first, second and third skill are fired during the strikes that are counted.</summary>
    private static readonly int[] UsesCounted = [6, 3, 2];

    private static readonly string[] SkillRates =
        [BattleProperty.Skill1DamageRate, BattleProperty.Skill2DamageRate, BattleProperty.Skill3DamageRate];

    /// <summary>For each weapon category, the properties that raise its strikes and then each of its skills.</summary>
    private static readonly Dictionary<int, string[]> WeaponRates = new()
    {
        [WeaponCategory.Fist] =
        [
            BattleProperty.FistNormalDamageRate,
            BattleProperty.FistSkill1DamageRate, BattleProperty.FistSkill2DamageRate, BattleProperty.FistSkill3DamageRate,
        ],
        [WeaponCategory.Sword] =
        [
            BattleProperty.SwordNormalDamageRate,
            BattleProperty.SwordSkill1DamageRate, BattleProperty.SwordSkill2DamageRate, BattleProperty.SwordSkill3DamageRate,
        ],
        [WeaponCategory.Blade] =
        [
            BattleProperty.BladeNormalDamageRate,
            BattleProperty.BladeSkill1DamageRate, BattleProperty.BladeSkill2DamageRate, BattleProperty.BladeSkill3DamageRate,
        ],
        [WeaponCategory.Stick] =
        [
            BattleProperty.StickNormalDamageRate,
            BattleProperty.StickSkill1DamageRate, BattleProperty.StickSkill2DamageRate, BattleProperty.StickSkill3DamageRate,
        ],
    };

    private bool _powerDirty;

    public double power { get; private set; }

    public Action<double>? changePowerAction { get; set; }

    public void setPowerDirty() => _powerDirty = true;

    /// <summary>The base power, raised by 30 % if his health is well above what the next stage needs.</summary>
    public double getPower()
    {
        var asked = mainData.chapterData is { } chapter ? chapter.config.getMainDifficultyConfig(chapter.stage + 1).healthRate : 1;
        return getBasePower() * (ins.maxHealth / UsualHealth > 1.2 * asked ? 1.3 : 1);
    }

    /// <summary>The damage of 50 strikes and of the weapon skills that they charge.</summary>
    public double getBasePower()
    {
        var strikes = StrikesCounted * (1 + normalDamageRate + WeaponRate(0));
        return ins.attackObj.baseValueResult * (strikes + (curWeaponData is { } weapon ? PowerOfSkills(weapon) : 0));
    }

    /// <summary>The number of signs that a sword leaves during these strikes, for its third skill to burst.</summary>
    private static int MarksCounted(EquipmentInstance sword) =>
        (sword.atks.FirstOrDefault()?.config.count ?? 0) * StrikesCounted + sword.activeSkills.Take(2).Select(static (skill, i) =>
            UsesCounted[i] * (skill.config.bulletConfig?.signCount * skill.config.eventAtkCount ?? skill.finalSignCount)).Sum();

    private double PowerOfSkills(EquipmentInstance weapon)
    {
        var wounds = hasBlade && needWeaponDots ? weapon.dotObjs(this)?.Values.Sum(static wound => wound.attackRate) ?? 0 : 0;
        var sum = 0.0;
        foreach (var (i, skill) in weapon.activeSkills.Take(UsesCounted.Length).Index())
        {
            var uses = UsesCounted[i] * (hasSword && i == 2 ? Math.Max(1, MarksCounted(weapon)) : 1);
            var raised = 1 + getProperty(BattleProperty.SkillDamageRate) + getProperty(SkillRates[i]) + WeaponRate(i + 1);
            sum += skill.totalDamageRateByPower * (uses * raised + WoundsCounted * wounds);
        }

        return sum;
    }

    /// <param name="skill">The skill's slot; 0 for normal strikes.</param>
    private double WeaponRate(int skill) =>
        curWeaponData != null && WeaponRates.TryGetValue(weaponType, out var rates) ? getProperty(rates[skill]) : 0;

    private void startPower()
    {
        setPowerDirty();
        mainNode.uiNode?.tabChangeEvent += onEduTabChange;
    }

    private void stopPower() => mainNode.uiNode?.tabChangeEvent -= onEduTabChange;

    private void onEduTabChange(EduTab prev, EduTab cur) => _powerDirty |= cur == EduTab.Equipment;

    private void updatePower()
    {
        if (!_powerDirty)
            return;

        _powerDirty = false;
        power = AsFresh(getPower);
        changePowerAction?.Invoke(power);
    }
}
