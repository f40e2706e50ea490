namespace Game.Meta;

/// <summary>How the player gets a book.</summary>
public sealed partial class BookUnlockConfig
{
    public BookUnlockType type { get; private set; } = BookUnlockType.Never;

    /// <summary>The number of the reset, the index of the stage, or the place in the sect's list.</summary>
    public int index { get; private set; }

    public bool isNever => type == BookUnlockType.Never;

    /// <summary>Whether a reset unlocks the book.</summary>
    public bool isNormal => type == BookUnlockType.Reset;

    public void setType(BookUnlockType type, int index) => (this.type, this.index) = (type, index);
}

public enum BookUnlockType
{
    /// <summary>Comes only from a reward that names the book, or from a tech for one run.</summary>
    Never = -1,
    Inited = 0,
    Reset = 1,
    Stage = 2,
    Sect = 3,
}
