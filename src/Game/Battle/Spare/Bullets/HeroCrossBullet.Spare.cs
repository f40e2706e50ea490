/*
 * Gives the horizontal share of the flight direction: 1 at 0 degrees, -1 at 180.
 */
namespace Game.Battle;

partial class HeroCrossBullet
{
    private float Rightward => MathF.Cos(FloatConvert.toRadian(angle));
}
