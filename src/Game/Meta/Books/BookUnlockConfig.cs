namespace Game.Meta;

/// <summary>How the player comes by a book.</summary>
public sealed class BookUnlockConfig
{
    /// <summary>One of <see cref="BookUnlockType"/>.</summary>
    public int type { get; private set; } = BookUnlockType.Never;

    /// <summary>The number of the reset, the index of the stage, or the place in the sect's list.</summary>
    public int index { get; private set; }

    public bool isNever => type == BookUnlockType.Never;

    /// <summary>A reset brings it.</summary>
    public bool isNormal => type == BookUnlockType.Reset;

    public bool isStage => type == BookUnlockType.Stage;

    public bool isSect => type == BookUnlockType.Sect;

    public void setType(int t, int i) => (type, index) = (t, i);
}

public static class BookUnlockType
{
    /// <summary>Only a reward that names it, or a tech for the length of a run.</summary>
    public const int Never = -1;
    public const int Inited = 0;
    public const int Reset = 1;
    public const int Stage = 2;
    public const int Sect = 3;
}
