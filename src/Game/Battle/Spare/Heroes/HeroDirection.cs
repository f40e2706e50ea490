/*
 * Names the two facings as signs, so multiplying by one mirrors a horizontal offset.
 */
namespace Game.Battle;

public static class HeroDirection
{
    public const float FaceLeft = -1;
    public const float FaceRight = 1;
}
