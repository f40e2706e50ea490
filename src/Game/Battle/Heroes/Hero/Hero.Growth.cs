namespace Game.Battle;

/// <summary>The effects of what the player has earned and of what he chooses during a run.</summary>
public partial class Hero
{
    /// <summary>Conditions of books, abilities and buffs hold as at the beginning of a fight, whatever befalls him now.</summary>
    public bool countsAsFresh { get; private set; }

    /// <summary>What others see on his card.</summary>
    public (double Attack, double Health, double Dodge) CardValues =>
        AsFresh(() => (ins.attack, ins.maxHealth, getProperty(BattleProperty.Dodge)));

    public AbilityIns? getAbilityIns(int key) => ins.getAbilityIns(key);

    public AbilityIns addAbility(AbilityData data, bool loadByRecord = false) => ins.addAbility(data, loadByRecord);

    public TechIns? getTechIns(int key) => ins.getTechIns(key);

    public TechIns addTech(TechData data, bool loadByRecord = false) => ins.addTech(data, loadByRecord);

    /// <summary>Adds a buff for this run.</summary>
    public BuffIns addBuff(BuffData data) => ins.addBuff(data);

    public AbilityIns? removeAbility(AbilityData data, bool reset = false) => ins.removeAbility(data, reset);

    public void clearAbility(bool reset = false) => ins.clearAbility(reset);

    public void clearTech() => ins.clearTech();

    public BuffIns? removeBuff(BuffData data) => ins.removeBuff(data);

    public void clearBuff() => ins.clearBuff();

    public void clearBless() => ins.clearBless();

    /// <summary>Looks at the hero as he will begin his next fight: unhurt, and on safe ground.</summary>
    public T AsFresh<T>(Func<T> look)
    {
        try
        {
            CountAsFresh(true);
            return look();
        }
        finally
        {
            CountAsFresh(false);
        }

        void CountAsFresh(bool fresh)
        {
            countsAsFresh = fresh;
            foreach (var skill in skillManager.getAllSkills(all: true).OfType<GrowthSkill>())
                skill.CheckCondition();
        }
    }

    private void startResetProperty()
    {
        mainData.resetEndEvent += reloadResetProperty;
        reloadResetProperty();
    }

    private void stopResetProperty() => mainData.resetEndEvent -= reloadResetProperty;

    /// <summary>Applies the bonuses from the player's resets.</summary>
    private void reloadResetProperty()
    {
        foreach (var (property, value) in mainData.resetData?.getPropertyReward() ?? [])
            setPropertyValue(property, "reset", value, source: BattlePropertySource.Education);
    }
}
