using EducationUI;

namespace Game.Events;

/// <summary>An event's banner in the queue of news.</summary>
public sealed class HDTaskCompleteAnime : BannerAnime<HDGetNode>
{
    public HDTaskCompleteAnime(IPointEvent data, string desc) : base(HDGetNode.CreateInstance()) => node?.reload(data, desc);
}
