namespace Game.Guide;

partial class GuideId
{
    public const int GuideId1 = 1;
}
