namespace Game.Meta;

/// <summary>The looks of a category of chests.</summary>
public class ChestCategoryConfig : NSConfigObject
{
    /// <summary>One of <see cref="ChestCategoryType"/>.</summary>
    public string type { get; private set; } = ChestCategoryType.Normal;

    public string? icon { get; private set; }

    /// <summary>The skeleton of the opening animation; null if the chest has none.</summary>
    public string? spineName { get; set; }

    public string? aniName { get; set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", ChestCategoryType.Normal)!;
        icon = parameters.stringValue("icon", null);
        spineName = parameters.stringValue("spineName", null);
        aniName = parameters.stringValue("aniName", null);
    }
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
