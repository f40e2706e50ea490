namespace Game.Battle;

/// <summary>Where a formation lies.</summary>
public static class ShapePositionType
{
    /// <summary>On the side whose turn it is, whatever is there.</summary>
    public const string none = "none";

    /// <summary>On the side with more room.</summary>
    public const string balance = "balance";

    /// <summary>Moved as a whole until all of it is on the field.</summary>
    public const string relative = "relative";

    public const string randomY = "randomY";

    /// <summary>All foes appear in the middle of the field.</summary>
    public const string center = "center";

    public const string noFoeSide = "noFoeSide";
    public const string moreFoeSide = "moreFoeSide";
}
