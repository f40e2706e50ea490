/*
 * Fills the event's banner with the finished task on construction; showing and completing are
 * inherited from BannerAnime.
 */
using EducationUI;
using Game.Events.TreeHD;

namespace Game.UI.GuideAnimes;

public sealed class TreeHDTaskCompleteAnime : BannerAnime<TreeHDGetNode>
{
    public TreeHDTaskCompleteAnime(TreeHDTaskData data) : base(TreeHDGetNode.CreateInstance()) => node?.reload(data);
}
