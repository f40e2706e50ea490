/*
 * Fills the event's banner with the finished task on construction, so the queue only has to start
 * it.
 */
using EducationUI;
using Game.Events.ChestHD;

namespace Game.UI.GuideAnimes;

public sealed class ChestHDTaskCompleteAnime : BannerAnime<ChestHDGetNode>
{
    public ChestHDTaskCompleteAnime(ChestHDTaskData data) : base(ChestHDGetNode.CreateInstance()) => node?.reload(data);
}
