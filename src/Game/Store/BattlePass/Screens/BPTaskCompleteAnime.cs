/*
 * Plays a banner with the completed task's name and description.
 */
using BattlePassUI;

namespace Game.Store;

public sealed class BPTaskCompleteAnime : BannerAnime<BPGetNode>
{
    public BPTaskCompleteAnime(BPTaskData data) : base(BPGetNode.CreateInstance()) => node?.reload(data);
}
