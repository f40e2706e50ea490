namespace Game.Events;

/// <summary>
/// A ladder of rewards for doing one thing often, with a free and a luxury track. It starts over in each period.
/// </summary>
public interface IBonusLadder : ITrackOwner
{
    UnlockSystemData? unlockData { get; }

    OpenData? openData { get; }

    bool isOpen { get; }

    /// <summary>How often the player has done it in this period. A row's id is the count that reaches it.</summary>
    int Count { get; }

    int ITrackOwner.TrackCount => 2;

    bool ITrackOwner.TakesClaims => isOpen;
}
