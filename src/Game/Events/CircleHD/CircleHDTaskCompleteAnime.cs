/*
 * Fills a newly created banner node from the given task data.
 */
using EducationUI;

namespace Game.Events;

public sealed class CircleHDTaskCompleteAnime : BannerAnime<HDGetNode>
{
    public CircleHDTaskCompleteAnime(HDTaskData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);
}
