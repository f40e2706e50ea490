/*
 * Fills a pass banner with the finished task on construction; without a banner, nothing is filled.
 */
using BattlePassUI;
using Game.Store;

namespace Game.UI.GuideAnimes;

public sealed class BPTaskCompleteAnime : BannerAnime<BPGetNode>
{
    public BPTaskCompleteAnime(BPTaskData data) : base(BPGetNode.CreateInstance()) => node?.reload(data);
}
