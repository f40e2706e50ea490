/*
 * Builds the banner node for a task and fills it with the task's description.
 */
using EducationUI;

namespace Game.Events;

public sealed class TreeHDTaskCompleteAnime : BannerAnime<TreeHDGetNode>
{
    public TreeHDTaskCompleteAnime(TreeHDTaskData data) : base(TreeHDGetNode.CreateInstance()) => node?.reload(data);
}
