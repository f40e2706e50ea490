/*
 * Sums the effects from this config's own level up to, but not including, the given level.
 */
namespace Game.Battle;

partial class UnitValueConfig
{
    public double getTotalEffectByLevel(int level, UnitBaseConfig eftCon, UnitBaseRangeData? rangeData)
    {
        var total = 0.0;
        // From this.level 1 to level 4 it adds levels 1, 2 and 3; a level not above this.level
        // gives 0.
        for (var i = this.level; i < level; i++)
            total += getEffect(i, eftCon, rangeData);
        return total;
    }
}
