namespace Game.UI;

/// <summary>What a screen reads to draw a mark.</summary>
public interface IBadge
{
    bool isRedPoint { get; }

    bool isNew { get; }

    bool isUpgrade { get; }
}
