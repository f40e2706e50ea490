using EducationUI;

namespace Game.Events;

/// <summary>The banner for a finished task in the queue of news. Events with the same task share it.</summary>
public sealed class HDTaskCompleteAnime : BannerAnime<HDGetNode>
{
    private readonly List<IPointEvent> events = [];
    private readonly string desc;

    public HDTaskCompleteAnime(IPointEvent data, string desc) : base(HDGetNode.CreateInstance())
    {
        this.desc = desc;
        Add(data);
    }

    /// <summary>Tells of one more event, if its task is the same and the banner has not been read yet.</summary>
    public bool Join(IPointEvent data, string desc)
    {
        if (desc != this.desc || node is not { IsRead: false })
            return false;

        Add(data);
        return true;
    }

    private void Add(IPointEvent data)
    {
        if (!events.Contains(data))
            events.Add(data);
        node?.reload(events, desc);
    }
}
