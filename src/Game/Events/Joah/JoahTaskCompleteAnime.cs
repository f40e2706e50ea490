/*
 * Fills a banner with the finished task, if its node was created.
 */
using BattlePassUI;

namespace Game.Events;

public sealed class JoahTaskCompleteAnime : BannerAnime<BPGetNode>
{
    public JoahTaskCompleteAnime(JoahTaskData data) : base(BPGetNode.CreateInstance()) => node?.reload(data);
}
