/*
 * Holds changeable masses shared by the whole program, with Building starting at 100.
 */
namespace Game.Core;

partial class UnitMass
{
    public static float Hero { get; set; } = 1;

    public static float Building { get; set; } = 100;

    public static float Human { get; set; } = 1;
}
