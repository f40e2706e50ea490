/*
 * Names a guide id, so that callers need not repeat the number.
 */
namespace Game.Data;

public static class GuideId
{
    public const int GuideId1 = 1;
}
