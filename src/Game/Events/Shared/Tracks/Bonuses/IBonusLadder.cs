namespace Game.Events;

/// <summary>A ladder that is climbed by counting one kind of deed, with a free and a luxury track, anew in each period.</summary>
public interface IBonusLadder : ITrackOwner
{
    UnlockSystemData? unlockData { get; }

    OpenData? openData { get; }

    bool isOpen { get; }

    /// <summary>The deeds of this period. A row's id is the count that reaches it.</summary>
    int Count { get; }

    int ITrackOwner.TrackCount => 2;

    bool ITrackOwner.TakesClaims => isOpen;
}
