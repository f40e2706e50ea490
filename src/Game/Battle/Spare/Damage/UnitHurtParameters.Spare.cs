/*
 * Gives the health data of the source unit, or null without one.
 */
namespace Game.Battle;

partial class UnitHurtParameters
{
    public HealthUnitIns? sourceIns => sourceUnit?.healthIns;
}
