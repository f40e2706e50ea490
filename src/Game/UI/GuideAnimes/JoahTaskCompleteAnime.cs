/*
 * Shows a finished task in the same kind of banner as BPTaskCompleteAnime, filled on construction.
 */
using BattlePassUI;
using Game.Events.Joah;

namespace Game.UI.GuideAnimes;

public sealed class JoahTaskCompleteAnime : BannerAnime<BPGetNode>
{
    public JoahTaskCompleteAnime(JoahTaskData data) : base(BPGetNode.CreateInstance()) => node?.reload(data);
}
