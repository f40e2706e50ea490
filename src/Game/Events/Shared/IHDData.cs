namespace Game.Events;

/// <summary>A live event as the event list sees it.</summary>
// TODO: live events - what the list shows of it
public interface IHDData
{
    string module { get; }

    int configId { get; }
}
