/*
 * Wraps a new HDGetNode in a banner animation, with a constructor for each kind of data that has a
 * description; the base class takes the node first, then the matching reload overload writes the
 * text.
 */
using EducationUI;

namespace Game.Events;

public sealed class HDTaskCompleteAnime : BannerAnime<HDGetNode>
{
    public HDTaskCompleteAnime(HDTaskData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);

    public HDTaskCompleteAnime(BWHDTaskData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);

    public HDTaskCompleteAnime(YWHDTaskData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);

    public HDTaskCompleteAnime(HDGemRewardData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);

    public HDTaskCompleteAnime(HDVipRewardData data) : base(HDGetNode.CreateInstance()) => node?.reload(data);
}
