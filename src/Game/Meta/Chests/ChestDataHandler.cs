namespace Game.Meta;

/// <summary>What chests hold, and how many the player has opened.</summary>
public sealed class ChestDataHandler : SimpleDataHandler<ChestConfigRoot, ChestDataRoot, ChestDataHandler>
{
    public override string module => "chest";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

// TODO: chests
public sealed class ChestConfigRoot : NSConfigObject;

public sealed class ChestConfig : NSConfigObject
{
    public ChestCategoryConfig? category { get; init; }
}

/// <summary>What chests of one kind look like.</summary>
public sealed class ChestCategoryConfig : NSConfigObject
{
    /// <summary>The figure; empty for a chest that is never seen opening.</summary>
    public string spineName { get; init; } = "";

    public string aniName { get; init; } = "";
}

public sealed class ChestDataRoot : UnitSimpleData<ChestConfigRoot>;
