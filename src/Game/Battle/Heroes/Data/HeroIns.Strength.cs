namespace Game.Battle;

/// <summary>The hero's attack and health, which follow from the battle properties with these names.</summary>
public partial class HeroIns
{
    /// <summary>The key of contributions that name none of their own.</summary>
    public const string additionKey = "addition";

    /// <summary>Raised when the attack has grown: by how much, and whether to show it.</summary>
    public event Action<double, bool>? additionAttackChangedEvent;

    public event Action<double, bool>? additionAttackRateChangedEvent;

    public event Action<double, bool>? additionHealthRateChangedEvent;

    public void reloadAttack() => attackObj.setBaseValue(config.basic.attack);

    public void changeBaseHealth(double health, bool byAdd = false, string key = additionKey) =>
        ChangeHealth(() => healthObj.changeMaxByBaseValue(key, health, byAdd), null, showAni: false);

    /// <returns>The change of the maximum health.</returns>
    public double changeBaseHealthRate(
        double healthRate, bool showAni = false, bool byAdd = false, string key = additionKey, bool byExtraRate = false) =>
        ChangeHealth(() => healthObj.changeMaxByBaseRate(key, healthRate, byAdd, byExtraRate), additionHealthRateChangedEvent, showAni);

    public double changeIndependentHealthRate(double healthRate, bool showAni = false, string key = additionKey) =>
        ChangeHealth(() => healthObj.changeMaxByIndependentRate(key, healthRate), additionHealthRateChangedEvent, showAni);

    public void changeBaseAttack(double attack, bool showAni = false, bool byAdd = false, string key = additionKey) =>
        ChangeAttack(() => attackObj.setBase(key, attack, byAdd), additionAttackChangedEvent, showAni);

    /// <returns>The change of the attack.</returns>
    public double changeBaseAttackRate(
        double attackRate, bool showAni = false, bool byAdd = false, string key = additionKey, bool byExtraRate = false) =>
        ChangeAttack(() => attackObj.setBaseRate(key, attackRate, byAdd, byExtraRate), additionAttackRateChangedEvent, showAni);

    public double changeIndependentAttackRate(double attackRate, bool showAni = false, string key = additionKey) =>
        ChangeAttack(() => attackObj.setRate(key, attackRate), additionAttackRateChangedEvent, showAni);

    private void changePropertyEvent(string property, BattlePropertyObject obj, bool byExtraRate)
    {
        var share = byExtraRate ? obj.extraRateObj.result : obj.result;
        switch (property)
        {
            case BattleProperty.Attack:
                changeBaseAttack(obj.result, key: property);
                break;

            case BattleProperty.AttackRate:
                changeBaseAttackRate(share, key: property, byExtraRate: byExtraRate);
                break;

            case BattleProperty.IndependentAttackRate:
                changeIndependentAttackRate(obj.result, key: property);
                break;

            case BattleProperty.Health:
                changeBaseHealth(obj.result, key: property);
                break;

            case BattleProperty.HealthRate:
                // Health rates are multiplied with each other, so a rate without effect is 1.
                changeBaseHealthRate(byExtraRate ? share : share + 1, key: property, byExtraRate: byExtraRate);
                break;

            case BattleProperty.IndependentHealthRate:
                changeIndependentHealthRate(obj.result, key: property);
                break;
        }
    }

    private double ChangeAttack(Action change, Action<double, bool>? told, bool showAni)
    {
        var before = attack;
        change();
        told?.Invoke(attack - before, showAni);
        return attack - before;
    }

    /// <summary>
    /// Changes the maximum health. A gain also raises the current health at once; what then lies above the old maximum is added
    /// again.
    /// </summary>
    private double ChangeHealth(Action change, Action<double, bool>? told, bool showAni)
    {
        var before = maxHealth;
        change();
        changeHealth(active ? Math.Max(currentHealth - before, 0) : 0);
        triggerHealthEvent();
        told?.Invoke(maxHealth - before, showAni);
        return maxHealth - before;
    }
}
