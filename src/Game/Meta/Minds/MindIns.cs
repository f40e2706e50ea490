namespace Game.Meta;

/// <summary>An inner art in battle: raises the hero's attack and health, and runs its skill.</summary>
public sealed class MindIns : IHeroGain
{
    private readonly Scope scope = new();

    public Hero hero { get; private set; } = null!;

    public MindData data { get; private set; } = null!;

    public bool existSkill { get; private set; }

    /// <summary>Whether it was learned during this battle.</summary>
    public bool firstGain { get; private set; }

    public MindConfig config => data.config;

    /// <summary>The key of the art's share in the hero's properties.</summary>
    public string key => $"mind{data.id}";

    /// <summary>The tag of its skill.</summary>
    public string skillKey => $"MindSkill{data.id}";

    public void startWithUnit(Hero hero, MindData data, bool firstGain)
    {
        (this.hero, this.data, this.firstGain) = (hero, data, firstGain);
        existSkill = false;
        addSkill();
        scope.Listen(data, it =>
        {
            it.gainAction += _ => addSkill();
            it.upgradeAction += _ => addPropertyValue();
        });
    }

    public void stop()
    {
        scope.Clear();
        removeSkill();
    }

    /// <summary>Copies of the hero and opponents only get the rates: the skills would give the player everything twice.</summary>
    public void addSkill()
    {
        if (!data.IsLearned || existSkill)
            return;

        existSkill = true;
        if (hero.isNormal)
            hero.triggerSkillInterval(config.className, skillKey, needReset: true, new() { ["ins"] = this });
        addPropertyValue();
    }

    public void removeSkill()
    {
        if (!existSkill)
            return;

        existSkill = false;
        if (hero.isNormal)
            hero.removeSkillByTag(skillKey);
        removePropertyValue();
    }

    public void addPropertyValue() => SetRates(data.attackRate, data.healthRate);

    public void removePropertyValue() => SetRates(0, 0);

    private void SetRates(double attack, double health)
    {
        hero.setPropertyValue(BattleProperty.MindAttackRate, key, attack, source: BattlePropertySource.Education);
        hero.setPropertyValue(BattleProperty.MindHealthRate, key, health, source: BattlePropertySource.Education);
    }
}
