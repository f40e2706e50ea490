/*
 * Reads the first extra value directly, so extraValue needs an entry at 0.
 */
namespace Game.Battle;

partial class UnitBaseConfig
{
    public double firstExtraValue => extraValue[0];
}
