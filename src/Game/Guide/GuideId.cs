namespace Game.Guide;

public static class GuideId
{
    public const int GuideId1 = 1;
}
