/*
 * Looks up and removes what the hero has gained in a run, and works out his health and attack. The
 * health and attack getters refresh their source before they read it, so calling them changes
 * state.
 */
namespace Game.Battle;

partial class HeroIns
{
    public BuffIns? getBuffIns(int key) => buffInses.GetValueOrDefault(key);

    public TechIns? removeTech(TechData techData) => Remove(techInses, techData.id);

    /// <summary>
    /// Minds are keyed by the id of their config, techs by the id of the data itself.
    /// </summary>
    public MindIns? removeMind(MindData mindData) => Remove(mindInses, mindData.config.id);

    public double getBaseHealth()
    {
        // The configured base must be set first, as maxHealth is read from the same object.
        healthObj.maxObj.setBaseValue(config.basic.health);
        return maxHealth;
    }

    public double getMaxHealth() => getBaseHealth();

    /// <summary>The attack before all rates.</summary>
    public double getBaseAttack()
    {
        reloadAttack();
        return attackObj.baseResult;
    }

    /// <summary>The attack before the independent rates.</summary>
    public double getMaxAttack()
    {
        reloadAttack();
        return attackObj.maxResult;
    }

    public void reloadHealth() => changeMaxHealth(config.basic.health);
}
