/*
 * Fills the event's banner on construction; if none could be created, the inherited start
 * completes at once.
 */
using EducationUI;
using Game.Events.HD;

namespace Game.UI.GuideAnimes;

public sealed class CircleHDTaskCompleteAnime : BannerAnime<HDGetNode>
{
    public CircleHDTaskCompleteAnime(HDTaskData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);
}
