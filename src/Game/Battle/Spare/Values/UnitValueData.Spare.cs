/*
 * Writes effects by key, so setting a key again replaces its earlier value.
 */
namespace Game.Battle;

partial class UnitValueData
{
    public bool canCostByUserLevel => costUserLevel != 0;

    public void setEffect(string key, double e) => effects[key] = e;

    public void setNextEffect(string key, double e) => nextEffects[key] = e;
}
