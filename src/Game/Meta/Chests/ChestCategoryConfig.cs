namespace Game.Meta;

/// <summary>The looks of a category of chests.</summary>
public partial class ChestCategoryConfig : NSConfigObject
{
    /// <summary>One of <see cref="ChestCategoryType"/>.</summary>
    [Read] public string type { get; private set; } = ChestCategoryType.Normal;

    [Read] public string? icon { get; private set; }

    /// <summary>The skeleton of the opening animation; null if the chest has none.</summary>
    [Read] public string? spineName { get; set; }

    [Read] public string? aniName { get; set; }
}

/// <summary>How a reward cell draws a chest.</summary>
public static class ChestCategoryType
{
    public const string Normal = "normal";
    public const string Equipment = "equipment";
    public const string Chip = "chip";
    public const string Avatar = "avatar";
    public const string Sticker = "sticker";
}
