/*
 * Adds optional reflection settings to a path's data, null until set.
 */
namespace Game.Battle;

partial class LocusData
{
    public LocusReflectData? reflect { get; set; }
}
