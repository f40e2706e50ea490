namespace Game.UI;

/// <summary>The state of a badge, as screens read it.</summary>
public interface IBadge
{
    bool isRedPoint { get; }

    bool isNew { get; }

    bool isUpgrade { get; }
}
