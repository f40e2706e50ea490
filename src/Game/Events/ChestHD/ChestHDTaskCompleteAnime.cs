/*
 * Creates the banner for a chest task and fills in its description.
 */
using EducationUI;

namespace Game.Events;

public sealed class ChestHDTaskCompleteAnime : BannerAnime<ChestHDGetNode>
{
    public ChestHDTaskCompleteAnime(ChestHDTaskData data) : base(ChestHDGetNode.CreateInstance()) => node?.reload(data);
}
