namespace Game.Events;

/// <summary>A pass: a ladder of rewards, with two further tracks for those who buy them.</summary>
public interface IWYBZDataHandler
{
    string module { get; }

    string rewardChannel { get; }

    string shopProductType { get; }

    string shopProductType2 { get; }

    WYBZConfigRoot configRoot { get; }

    WYBZDataRoot dataRoot { get; }

    /// <summary>The resource that opens the first paid track.</summary>
    int activeObj { get; }

    /// <summary>The resource that opens the second paid track.</summary>
    int activeObj2 { get; }
}
