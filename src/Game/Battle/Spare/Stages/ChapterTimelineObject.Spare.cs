/*
 * Exposes IsPreviousStay under a name for timelines.
 */
namespace Game.Battle;

partial class ChapterTimelineObject
{
    public bool isPreTimelineStay => IsPreviousStay;
}
